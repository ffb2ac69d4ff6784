/*
 * Converts the backend's totals into the app's summary, adding a readable form of the time spent.
 */
import { StaysSummary } from '../records/stays-summary';

export interface StaysSummaryApiRecord {
  /** In cents. */
  readonly totalValue: number;
  /** Milliseconds. */
  readonly totalHoursSpent: number;
  readonly totalStaysQty: number;
  readonly firstUseDate: string;
}

/** "5 horas e 12 minutos"; full hours keep the blank at their end. */
function inHoursAndMinutes(milliseconds: number): string {
  // Part minutes are dropped: 18,750,000 ms are 312.5 minutes, counted as 312, which gives 5 hours
  // and a rest of 12.
  const minutes = Math.trunc(milliseconds / 60_000);
  const rest = minutes % 60;
  return `${Math.trunc(minutes / 60)} horas ${rest ? `e ${rest} minutos` : ''}`;
}

/**
 * Units pass through unchanged: value is still in cents and hoursSpent still in milliseconds,
 * despite its name.
 */
export function staysSummaryFromApi(record: StaysSummaryApiRecord): StaysSummary {
  return {
    value: record.totalValue,
    hoursSpent: record.totalHoursSpent,
    hoursSpentFormatted: inHoursAndMinutes(record.totalHoursSpent),
    totalStaysQty: record.totalStaysQty,
    firstUseDate: new Date(record.firstUseDate),
  };
}
