/** What a printed ticket of a partner's park costs now. Money is cents. */
export interface TicketValue {
  readonly parkName: string;
  readonly valueTotal: number;
  readonly discountValue: number;
  readonly valueWithoutDiscount: number;
  /** Date and time to the minute, as the park wrote them. */
  readonly checkinDateTime?: string;
  /** In words: "1 hora e 20 minutos". */
  readonly totalStayTime: string;
}

export interface TicketQuery {
  readonly parkId: string;
  /** The code on the ticket. */
  readonly stayId: string;
}

export interface TicketChargeRequest extends TicketQuery {
  readonly cardId: string;
}

export interface TicketChargeResult {
  /** Of the discount that the backend counted in; absent when it told none. */
  readonly discountPercentage?: number;
}
