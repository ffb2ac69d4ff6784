import { ChargeType } from './charge-type';

/** Which page and which last steps follow a Pix payment. */
export type PixFlow = 'zibMoving' | 'pendingPayments';

/** The flow that a Pix message of a charge type belongs to; other charges have none. */
export const pixFlowByChargeType: Readonly<Partial<Record<ChargeType, PixFlow>>> = {
  'single-stay': 'zibMoving',
  'failure-single-stay': 'pendingPayments',
  'overdue-single-stays': 'pendingPayments',
  'overdue-subscription-stays': 'pendingPayments',
  'corvane-ticket-overdue': 'pendingPayments',
};

/** Whether a Pix code could be made. */
export type SocketMessageType = 'success' | 'error';

export type PixStatus = 'pending' | 'paid' | 'failure' | 'error';
