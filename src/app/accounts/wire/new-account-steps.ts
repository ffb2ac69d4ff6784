/*
 * Runs the follow-up work of a new account: analytics first, then the current terms and the first
 * plate side by side. Each step has its own catch, so a failure in one doesn't stop the others.
 */
import { Injectable, Injector, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { TermsRepository } from '../../entry/repositories/terms.repository';
import { LicensePlate } from '../records/license-plate';
import { CreateUserDto } from '../records/registration';
import { VehicleRepository } from '../repositories/vehicle.repository';

/** What follows the creation of an account. The account is there whether or not these succeed. */
@Injectable({ providedIn: 'root' })
export class NewAccountSteps {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly identity = inject(IdentityProvider);
  /**
   * The two repositories are fetched from it when their step runs, not at construction. A failed
   * lookup therefore rejects inside that step and is caught there.
   */
  private readonly injector = inject(Injector);

  async run({ licensePlate }: CreateUserDto): Promise<void> {
    // The only step that is waited for; the other two are started and left to finish by
    // themselves.
    await this.reportAccount().catch(() => undefined);
    this.acceptTerms().catch(() => undefined);
    this.registerPlate(licensePlate).catch(() => undefined);
  }

  private async reportAccount(): Promise<void> {
    const id = this.identity.currentUser()?.uid;
    await this.analytics.identifyBranch({ id });
    void this.analytics.trackEvent('[signup]_create_account', { userId: id });
  }

  private async acceptTerms(): Promise<void> {
    const terms = this.injector.get(TermsRepository);
    const current = await terms.getTerms();
    // Accepting needs the id of the current terms, so nothing is accepted when they can't be read.
    if (current.isRight()) await terms.acceptTerms(current.extract().id);
  }

  private async registerPlate(plate: string): Promise<void> {
    await this.injector.get(VehicleRepository).createPlate(new LicensePlate(plate));
  }
}
