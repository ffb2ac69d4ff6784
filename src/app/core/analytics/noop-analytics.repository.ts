/*
 * Answers each report with true and sends nothing. The overrides take no parameters, so what
 * callers pass is ignored, and those that return a plain true can be used without awaiting.
 */
import { Injectable } from '@angular/core';
import { AnalyticsRepository } from './analytics.repository';

/** Builds that are not for production report nothing. */
@Injectable({ providedIn: 'root' })
export class NoopAnalyticsRepository extends AnalyticsRepository {
  override trackEvent = async (): Promise<true> => true;
  override trackView = async (): Promise<true> => true;
  override trackPurchase = async (): Promise<true> => true;
  override identifyUser = (): true => true;
  override identifyBranch = async (): Promise<true> => true;
  override setProfileProperty = (): true => true;
  override registerSuperProperty = (): true => true;
  override recordException = async (): Promise<true> => true;
}
