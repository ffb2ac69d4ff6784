import { Either } from '../../core/either/either';
import { Park } from '../records/park';
import { ParkingRepositoryFailure } from '../records/parking-repository.failure';
import { PriceList } from '../records/price-list';
import { PriceListFailure } from '../records/price-list.failure';

/** Parks and what they cost. No operation throws. */
export abstract class ParkingRepository {
  abstract getParkById(id: string): Promise<Either<ParkingRepositoryFailure, Park>>;
  /** The park's price tables, which also stay on the device for a check-out without a network. */
  abstract getPriceLists(parkId: string): Promise<Either<PriceListFailure, readonly PriceList[]>>;
}
