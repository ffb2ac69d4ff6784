import { Vehicle } from '../../accounts/records/vehicle';
import { Park } from '../../parks/records/park';
import { AppliedDiscount } from './applied-discount';

/** What a pay-per-stay stay costs so far: cents, but for the percentage. */
export interface SingleStayValue {
  readonly withDiscount: number;
  readonly withoutDiscount: number;
  readonly discountInReal: number;
  readonly discountInPercent: number;
}

/** A running pay-per-stay stay. Times are milliseconds since the epoch, money is cents. */
export interface SingleActiveStay {
  readonly id: string;
  readonly park: Park;
  readonly vehicle: Vehicle;
  readonly licensePlate: string;
  readonly checkinTimestamp: number;
  readonly checkinQrCode: string;
  readonly updatedAtTimestamp: number;
  readonly ticketNo: string;
  readonly ticketNumber: string;
  /** What the park's gate reads: the printed ticket's code, or else the stay's id. */
  readonly autoTicketNumber?: string;
  readonly currentValueToPay: number;
  readonly value: SingleStayValue;
  readonly appliedDiscounts: readonly AppliedDiscount[];
  readonly isTolerancePeriod: boolean;
  readonly checkInToleranceInMinutes: number;
  readonly checkOutToleranceInMinutes: number;
  /** The driver stays longer than the remote check-out they asked for. */
  readonly prolongedStay?: boolean;
  readonly isToday?: boolean;
}

/** What the receipt tells the help centre about the stay that was paid. */
export interface CardActiveStayForSuccessCheckout {
  readonly id: string;
  /** When it began: "dd/MM/yyyy H:mm". */
  readonly title: string;
  readonly address: string;
}
