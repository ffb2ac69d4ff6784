/*
 * Supplies one short active document of terms and reports that nothing is waiting to be accepted.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { TermsDocument } from '../../entry/records/terms-document';
import { TermsRepositoryFailure } from '../../entry/records/terms-repository.failure';
import { TermsRepository } from '../../entry/repositories/terms.repository';

@Injectable({ providedIn: 'root' })
export class FakeTermsRepository extends TermsRepository {
  override async getTerms(): Promise<Either<TermsRepositoryFailure, TermsDocument>> {
    return Right({ id: '123', privacyHtml: '<p>Oi</p>', termsHtml: '<p>Oi</p>', active: true });
  }

  /**
   * Nothing is recorded: isThereTermsToAccept answers false before and after this call alike.
   */
  override async acceptTerms(): Promise<Either<TermsRepositoryFailure, void>> {
    return Right();
  }

  override async isThereTermsToAccept(): Promise<boolean> {
    return false;
  }
}
