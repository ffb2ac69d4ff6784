import { Vehicle } from '../../accounts/records/vehicle';
import { Park } from '../../parks/records/park';
import { AppliedDiscount } from './applied-discount';

/**
 * A running stay under the plan. Times are milliseconds since the epoch, money is cents. The minutes are those of the
 * moment the stay was read; what is shown now comes from the store's clock.
 */
export interface ZibPassActiveStay {
  /** Absent while only this device knows of the stay. */
  readonly stayId?: string;
  readonly parkId?: string;
  readonly park: Park;
  readonly vehicle: Vehicle;
  readonly checkinQrCode: string;
  readonly checkinTimestamp: number;
  /** The end of the time that the plan pays. */
  readonly checkoutLimitTimestamp: number;
  readonly ticketNumber: string;
  /** What the park's gate reads: the printed ticket's code, or else the stay's id. */
  readonly autoTicketNumber?: string;
  readonly appliedDiscounts: readonly AppliedDiscount[];
  readonly subscriptionSavingsValue: number;
  readonly isOverdue: boolean;
  readonly overdueValue: number;
  readonly overdueValueTotal: number;
  /** The park's grace time after the check-in is running. */
  readonly isTolerance: boolean;
  readonly toleranceInMinutes?: number;
  readonly stayTimeInMinutes: number;
  /** Negative once the plan's time is over. */
  readonly timeLeftInMinutes: number;
  readonly timeLeftInPercentage: number;
  /** Negative while the plan's time runs. */
  readonly overdueInMinutes: number;
  /** The driver stays longer than the remote check-out they asked for. */
  readonly prolongedStay?: boolean;
  readonly isToday: boolean;
}
