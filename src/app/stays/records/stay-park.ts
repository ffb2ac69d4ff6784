import { Park } from '../../parks/records/park';

/** What the ticket card shows of a stay: the code for the park's gate, and which software reads it. */
export interface StayQrCodeData {
  readonly deepLink: string;
  readonly softwareType: string;
}

interface StayInPark {
  readonly park?: Park;
  readonly autoTicketNumber?: string;
}

export function qrCodeDataOf(stay?: StayInPark): StayQrCodeData {
  return { deepLink: stay?.autoTicketNumber ?? '', softwareType: stay?.park?.softwareType ?? '' };
}

/** The software type for the partner operator's parks, "VT" for all others; empty without a park. */
export function parkingTypeOf(park?: Park): string {
  if (!park) return '';
  return park.partnerParkingName === 'Corvane' ? park.softwareType : 'VT';
}
