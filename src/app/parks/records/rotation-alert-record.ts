/** When the user was last told that their car may not drive. */
export interface RotationAlertRecord {
  readonly period: 'morning' | 'afternoon';
  readonly displayed: boolean;
  /** The UTC date, "2027-03-05". */
  readonly date: string;
}
