import { Either } from '../../core/either/either';
import { ReferralFailure } from '../records/referral.failure';
import { ReferralSecondStepRequest } from '../records/second-step-referral';

/** Drivers who were invited by a partner park. */
export abstract class ReferralRepository {
  abstract createParkingReferralSecondStep(
    step: ReferralSecondStepRequest,
  ): Promise<Either<ReferralFailure, void>>;
}
