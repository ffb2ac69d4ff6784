/*
 * Answers with constants: the user counts as informed about the promotion and the banner stays
 * hidden. Nothing is stored, so registering the user as informed has no effect on later answers.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { InformedPromotion, KmvBanner, KmvFirstPageId } from '../../promotions/records/kmv';
import { KmvRepository } from '../../promotions/repositories/kmv.repository';

@Injectable({ providedIn: 'root' })
export class FakeKmvRepository extends KmvRepository {
  override registerUserInformedPromotion = async (): Promise<Either<never, InformedPromotion>> =>
    Right({ userWasInformed: true });

  override getShowBanner = async (): Promise<Either<never, KmvBanner>> =>
    Right({ showBanner: false, name: null, discountId: '' });

  override getFirstPageId = async (): Promise<Either<never, KmvFirstPageId>> => Right('');
}
