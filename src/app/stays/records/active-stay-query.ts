/** Which running stay is asked for, and the coupon it is to be priced with. */
export interface ActiveStayQuery {
  readonly couponId?: number;
  readonly stayId?: string;
}
