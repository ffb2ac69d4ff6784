/**
 * The page of the loyalty programme that the backend wants the driver to see first. Only "ZIBMOVINGKMV" and
 * "ZIBPASSKMV" name one.
 */
export type KmvFirstPageId = string | null;

export interface KmvBanner {
  readonly showBanner: boolean;
  readonly name: string | null;
  readonly discountId: string;
}

export interface InformedPromotion {
  readonly userWasInformed: boolean;
}
