import { Either } from '../../core/either/either';
import { TermsDocument } from '../records/terms-document';
import { TermsRepositoryFailure } from '../records/terms-repository.failure';

/** Terms of use and other documents that users accept. */
export abstract class TermsRepository {
  /** Without a filter, the app's own terms of use and privacy policy. */
  abstract getTerms(filter?: { termsKey: string }): Promise<Either<TermsRepositoryFailure, TermsDocument>>;
  abstract acceptTerms(termId: string): Promise<Either<TermsRepositoryFailure, void>>;
  /** Whether the user hasn't accepted the newest terms; false when it can't be found out. */
  abstract isThereTermsToAccept(): Promise<boolean>;
}
