/*
 * Offers credit card and Pix as the allowed payment methods, whoever asks. Each request also
 * writes the list to device storage, under a key that other code can read without asking here.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { PaymentMethod } from '../../payments/records/payment-method';
import { WalletRepository } from '../../payments/repositories/wallet.repository';

const METHODS: readonly PaymentMethod[] = ['credit-card', 'pix'];

@Injectable({ providedIn: 'root' })
export class FakeWalletRepository extends WalletRepository {
  private readonly storage = inject(StorageRepository);

  override async getAllowedPaymentMethods(): Promise<Either<never, readonly PaymentMethod[]>> {
    // Awaited first, so the stored list is in place when the caller gets its answer.
    await this.storage.setStorage('offlineAllowedPaymentMethods', METHODS);
    return Right(METHODS);
  }
}
