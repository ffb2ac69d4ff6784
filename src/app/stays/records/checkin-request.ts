/** How the code of a printed ticket came in: by the camera or by hand. */
export enum TicketInputMethod {
  scanned = 'SCANNED',
  typed = 'TYPED',
}

/** A check-in as either plan's repository takes it. Times are milliseconds since the epoch. */
export interface CheckinRequest {
  readonly parkId: string;
  /** The text of the park's board code. */
  readonly qrCodeId: string;
  readonly vehicleId: string;
  /** The park's printed ticket, where it is joined to the check-in. */
  readonly ticketCode?: string;
  readonly inputMethod?: TicketInputMethod;
  /** When a traveller means to be back; pay-per-stay only. */
  readonly arrivalDate?: number;
  /** Set, with its time, when a check-in made without a network is sent later. */
  readonly isCheckinOffline?: boolean;
  readonly checkinOfflineTimestamp?: number;
}
