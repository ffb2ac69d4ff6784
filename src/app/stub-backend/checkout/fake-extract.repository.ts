/*
 * Answers questions about the statement from memory. The charges in the shared stub state are
 * turned into entries at each call, followed by the canned entries on a canned start. Both public
 * methods go through that one step, so a charge just added shows in either.
 */
import { Injectable, inject } from '@angular/core';
import { ExtractEntry, ExtractPage, lastStaysOf } from '../../checkout/records/extract-entry';
import { ExtractRepository } from '../../checkout/repositories/extract.repository';
import { toExtractEntries } from '../../checkout/wire/to-extract-entries';
import { Either, Right } from '../../core/either/either';
import { cannedExtract } from '../canned/fake-extract';
import { StubState, startsCanned } from '../stub-state';

/** One page holds all that was paid in this run. */
@Injectable({ providedIn: 'root' })
export class FakeExtractRepository extends ExtractRepository {
  private readonly state = inject(StubState);

  /**
   * Takes no page or filter and has no failure, as the never in its type says.
   */
  override getTransactions = async (): Promise<Either<never, ExtractPage>> =>
    Right({ isThereNextPage: false, extract: this.extract() });

  override async getLastStays({
    numberOfItems,
  }: {
    readonly numberOfItems: number;
  }): Promise<readonly ExtractEntry[]> {
    return lastStaysOf(this.extract(), numberOfItems);
  }

  private extract(): readonly ExtractEntry[] {
    const paid = toExtractEntries(this.state.charges);
    return startsCanned ? [...paid, ...cannedExtract] : paid;
  }
}
