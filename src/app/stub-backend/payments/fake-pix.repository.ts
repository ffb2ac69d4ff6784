/*
 * Simulates a Pix payment with two timers that both start at the request. The request itself
 * resolves at once; after one second the code is put into StubState, where getQRCodePix finds it,
 * and after ten it is taken out again and counts as paid. The socket stub tells the app of both
 * moments.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { PixPaymentRequest } from '../../payments/records/pix-payment-request';
import { PixQrCode } from '../../payments/records/pix-qr-code';
import { PixSocketMessage } from '../../payments/records/pix-socket-message';
import { PixRepository } from '../../payments/repositories/pix.repository';
import { fakePixCode } from '../canned/fake-pix-code';
import { FakeSocketRepository } from '../core/fake-socket.repository';
import { StubState } from '../stub-state';

/**
 * Has to stay below PAID_AFTER_MS: if the payment ran first, the code would be set after it was
 * cleared and go on waiting.
 */
const CREATED_AFTER_MS = 1000;
/** Time to see the code before the driver has "paid" in the bank's app. */
const PAID_AFTER_MS = 10_000;

/** Every code asked for is made and, a little later, paid. */
@Injectable({ providedIn: 'root' })
export class FakePixRepository extends PixRepository {
  private readonly socket = inject(FakeSocketRepository);
  private readonly state = inject(StubState);

  override async requestQrCodeGeneration(request: PixPaymentRequest): Promise<Either<never, void>> {
    const { chargeItemId: id, type } = request.pixPaymentRequest;
    // Holds the function and not its result, so that pay can tell by identity whether the same
    // stay is still running.
    const chargedStay = type === 'single-stay' ? this.state.singleStay : undefined;
    const canned = fakePixCode();
    const coupon = request.discount.extract();
    // The value is fixed now: a single stay that costs 1400 at the request is charged 1400, even
    // if its price rises before the payment. Other charges take the canned value.
    const code: PixQrCode = {
      ...canned,
      chargedItem: { id, type },
      value: chargedStay?.().currentValueToPay ?? canned.value,
      userDiscountId: coupon && String(coupon.id),
    };
    setTimeout(() => this.create(code), CREATED_AFTER_MS);
    setTimeout(() => this.pay(code, chargedStay), PAID_AFTER_MS);
    return Right();
  }

  override async getQRCodePix(): Promise<Either<never, readonly PixQrCode[]>> {
    const code = this.state.pixCode?.();
    return Right(code ? [code] : []);
  }

  private create(code: PixQrCode): void {
    // There is room for one waiting code, so a later request replaces it.
    this.state.pixCode = () => code;
    const { qrCode, expirationStartDate, expirationDate, chargedItem } = code;
    this.tell('CLIENT_PIX_CREATED', { qrCode, expirationStartDate, expirationDate, type: chargedItem.type });
  }

  private pay({ chargedItem }: PixQrCode, chargedStay: StubState['singleStay']): void {
    this.state.pixCode = undefined;
    // The driver may have checked out by card and in again since.
    if (chargedStay && chargedStay === this.state.singleStay) this.state.finishSingleStay();
    // An id that is in none of the pending groups removes nothing.
    this.state.settle(chargedItem.id);
    // Told last, so that a listener who reads the state again finds the payment already done.
    this.tell('CLIENT_PIX_PAID', { type: chargedItem.type });
  }

  private tell(eventName: string, message: Omit<PixSocketMessage, 'messageType'>): void {
    this.socket.tell(eventName, { messageType: 'success', ...message } satisfies PixSocketMessage);
  }
}
