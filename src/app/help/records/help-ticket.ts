export type HelpTicketStatus = 'new' | 'open' | 'pending' | 'hold' | 'solved' | 'closed';

/** A request for support, as the help desk keeps it. */
export interface HelpTicket {
  readonly id: number;
  readonly type: string;
  readonly status: HelpTicketStatus;
  readonly subject: string;
  readonly description: string;
  readonly requesterId: number;
  readonly submitterId: number;
  readonly createdAt: Date;
  readonly updatedAt: Date;
  /** The number told to the user; only a ticket just opened has it. */
  readonly protocol?: string;
}

export interface HelpTicketList {
  readonly tickets: readonly HelpTicket[];
}
