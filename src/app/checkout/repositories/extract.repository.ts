import { Either } from '../../core/either/either';
import { ExtractEntry, ExtractPage } from '../records/extract-entry';
import { ExtractFailure } from '../records/extract.failure';

/** The statement: what the driver has paid in the app. */
export abstract class ExtractRepository {
  /** The newest ten charges, unless told otherwise; `lastItemId` is the last entry already known. */
  abstract getTransactions(request?: {
    readonly numberOfItems?: number;
    readonly lastItemId?: string;
  }): Promise<Either<ExtractFailure, ExtractPage>>;

  /** The charges for stays alone; none when they can't be had. */
  abstract getLastStays(request: { readonly numberOfItems: number }): Promise<readonly ExtractEntry[]>;
}
