/** A referral code read at a park: its text is this record as JSON, with the entry time as text. */
export interface ReferralQrPayload {
  readonly isReferralQrCode: true;
  /** The park's id. */
  readonly park: string;
  readonly entryTimestamp: Date;
  readonly referralCode: string;
  readonly trigger: string;
  readonly ticket: string;
}

/** What the code on a park's board says. */
export interface BoardQrResult {
  readonly parkId: string;
  /** The decoded text of a board code; the whole text of a referral code. */
  readonly qrCodeId: string;
  readonly isReferralQrCode: boolean;
  readonly referralData?: ReferralQrPayload;
  /** The park wants its printed ticket; known only where a code is read without a network. */
  readonly hasExternalReference?: boolean;
}
