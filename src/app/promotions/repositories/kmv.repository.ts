import { Either } from '../../core/either/either';
import { InformedPromotion, KmvBanner, KmvFirstPageId } from '../records/kmv';
import { KmvFailure } from '../records/kmv.failure';

type Answer<Value> = Promise<Either<KmvFailure, Value>>;

/** The partnership with the loyalty programme of a fuel network. No operation throws. */
export abstract class KmvRepository {
  /** Notes that the user knows of the offer; the programme then credits what they earn. */
  abstract registerUserInformedPromotion(): Answer<InformedPromotion>;
  abstract getShowBanner(): Answer<KmvBanner>;
  abstract getFirstPageId(): Answer<KmvFirstPageId>;
}
