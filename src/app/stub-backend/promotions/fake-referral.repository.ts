/*
 * Answers the second step of a parking referral with an empty Right and changes no state.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { ReferralRepository } from '../../promotions/repositories/referral.repository';

@Injectable({ providedIn: 'root' })
export class FakeReferralRepository extends ReferralRepository {
  override async createParkingReferralSecondStep(): Promise<Either<never, void>> {
    return Right();
  }
}
