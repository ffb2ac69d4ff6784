/*
 * Turns the help desk's answer into records, parsing the two moments that JSON carries as text.
 */
import { HelpTicket, HelpTicketList } from '../records/help-ticket';

type HelpTicketApiRecord = Omit<HelpTicket, 'createdAt' | 'updatedAt'> & {
  readonly createdAt: string;
  readonly updatedAt: string;
};

export interface HelpTicketListApiRecord {
  readonly tickets: readonly HelpTicketApiRecord[];
}

/** A user who never asked for support has no list at all. */
export function toHelpTicketList(data?: HelpTicketListApiRecord | null): HelpTicketList | undefined {
  // Null and undefined both end here; an empty list of tickets passes on and stays a list.
  if (!data) return undefined;
  return {
    tickets: data.tickets.map((ticket) => ({
      ...ticket,
      createdAt: new Date(ticket.createdAt),
      updatedAt: new Date(ticket.updatedAt),
    })),
  };
}
