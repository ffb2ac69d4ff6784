/*
 * Builds a new pending Pix charge at each call, with one constant as item id, code and code URL.
 */
import { addHours } from 'date-fns/addHours';
import { PixQrCode } from '../../payments/records/pix-qr-code';

const CODE = '257455xs4d54s5dx41s8ds8';

/** A code made now, to be paid within the hour. */
export function fakePixCode(): PixQrCode {
  // Read once, so the expiry lies exactly 3,600,000 ms after the start.
  const now = new Date();
  return {
    userId: '123',
    value: 2840,
    chargedItem: { id: CODE, type: 'single-stay' },
    qrCode: CODE,
    qrCodeUrl: CODE,
    expirationStartDate: now.getTime(),
    expirationDate: addHours(now, 1).getTime(),
    createdAt: now.toISOString(),
    userDiscountId: '524',
    status: 'pending',
  };
}
