import { ErrorLog, ErrorLogType } from './error-log';

type FilterOperator = 'equal' | 'different';

export interface ErrorLogQuery {
  readonly amount: number;
  readonly filter?: {
    readonly errorType?: { readonly operator: FilterOperator; readonly value: ErrorLogType };
    readonly className?: { readonly operator: FilterOperator; readonly value: readonly string[] };
  };
}

export abstract class ErrorLogRepository {
  /** Appends an entry; the newest 100 are kept. */
  abstract storageError(entry: ErrorLog): Promise<void>;
  /** The newest entries that pass the filter, newest first. */
  abstract getLastErrors(query: ErrorLogQuery): Promise<ErrorLog[]>;
}
