/** What a park's printed ticket says. */
export interface TicketScanResult {
  readonly ticketCode: string;
  /** Only a ticket with a QR code names its park. */
  readonly parkCode?: string;
}
