/*
 * Turns the backend's past stays into items ready for display, with dates, hours and duration
 * already written out as Brazilian Portuguese text.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { StayHistoryItem } from '../records/stay-history';

/** A past stay as the backend sends it; times are milliseconds since the epoch. */
export interface PastStayApiRecord {
  readonly _id: string;
  readonly parkId: string;
  readonly park: { readonly description: string };
  readonly checkinTimestamp: number;
  readonly checkoutTimestamp: number;
}

/**
 * Built once and used for every stay. No time zone is given, so the device's own decides the day
 * and hour shown.
 */
const date = new Intl.DateTimeFormat('pt-BR', { day: 'numeric', month: 'long', year: 'numeric' });
const hour = new Intl.DateTimeFormat('pt-BR', { hour: '2-digit', minute: '2-digit' });

export function toStayHistoryItems(stays: readonly PastStayApiRecord[]): StayHistoryItem[] {
  return stays.map(({ _id, parkId, park, checkinTimestamp, checkoutTimestamp }) => {
    // Whole minutes, with seconds dropped: 65 minutes become "1h5", without a leading zero.
    const minutes = differenceInMinutes(checkoutTimestamp, checkinTimestamp);
    return {
      id: _id,
      parkId,
      descriptionPark: park.description,
      dateStay: date.format(checkinTimestamp),
      hourCheckin: hour.format(checkinTimestamp),
      hourCheckout: hour.format(checkoutTimestamp),
      stayDuration: `${Math.trunc(minutes / 60)}h${minutes % 60}`,
    };
  });
}
