/** What the user's stays saved so far. */
export interface StaysSummary {
  /** In cents. */
  readonly value: number;
  /** Milliseconds, whatever the name says: it is the backend's figure. */
  readonly hoursSpent: number;
  readonly hoursSpentFormatted: string;
  readonly totalStaysQty: number;
  readonly firstUseDate: Date;
}
