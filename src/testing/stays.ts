/*
 * Builds running stays and a check-in request for tests from defaults that agree with each other:
 * park 213, vehicle 001, QR code 'board'. A test passes only the fields it cares about, and these
 * win because they are spread last.
 */
import { PlanStayApiRecord, SingleStayApiRecord } from '../app/stays/wire/active-stay-api-record';
import { CheckinRequest } from '../app/stays/records/checkin-request';
import { StayType } from '../app/stays/records/stay-type';

/**
 * The spread copies one level only, so park, plate and appliedDiscounts are the same objects in
 * every record; replace them through own and do not change them in place.
 */
const told = {
  stayId: 'stay-7',
  parkId: '213',
  park: { id: '213', code: '213', name: 'Estacionamento Jacarandá' } as PlanStayApiRecord['park'],
  plate: { _id: '001', plate: 'ABC-1234', brandModel: 'hyundai' },
  checkinTimestamp: Date.parse('2027-03-05T10:00:00Z'),
  checkinQrCode: 'board',
  appliedDiscounts: [],
  isTolerancePeriod: false,
};

/** Running stays as the backend sends them. */
export const aPlanStayApiRecord = (own: Partial<PlanStayApiRecord> = {}): PlanStayApiRecord => ({
  ...told,
  type: StayType.subscription,
  checkoutLimitTimestamp: told.checkinTimestamp + 180 * 60_000,
  isOverdue: false,
  overdueValue: 0,
  overdueValueTotal: 0,
  subscriptionSavingsValue: 1400,
  ...own,
});

/**
 * The amounts fit together: 30 percent of 2000 is 600, which leaves 1400. A test that overrides
 * one of them must adjust the others itself.
 */
export const aSingleStayApiRecord = (own: Partial<SingleStayApiRecord> = {}): SingleStayApiRecord => ({
  ...told,
  type: StayType.singleStays,
  value: 2000,
  valueTotal: 1400,
  discount: 30,
  discountValue: 600,
  ...own,
});

export const aCheckinRequest = (own: Partial<CheckinRequest> = {}): CheckinRequest => ({
  parkId: '213',
  qrCodeId: 'board',
  vehicleId: '001',
  ...own,
});
