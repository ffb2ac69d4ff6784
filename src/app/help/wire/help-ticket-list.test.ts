/*
 * Checks how the help desk's data is converted: tickets from the API, and the moment of a logged
 * error.
 */
import { formatErrorLogDate } from '../records/format-error-log-date';
import { HelpTicketListApiRecord, toHelpTicketList } from './help-ticket-list';

describe('What the help desk sends and gets', () => {
  it('turns a ticket’s moments into dates and keeps the rest', () => {
    // Holds just the fields the conversion touches, hence the cast through unknown.
    const data = {
      tickets: [{ id: 7, createdAt: '2026-12-30T10:00:00Z', updatedAt: '2026-12-31T11:30:00Z' }],
    } as unknown as HelpTicketListApiRecord;

    expect(toHelpTicketList(data)?.tickets).toEqual([
      {
        id: 7,
        createdAt: new Date(Date.UTC(2026, 11, 30, 10)),
        updatedAt: new Date(Date.UTC(2026, 11, 31, 11, 30)),
      },
    ]);
    expect(toHelpTicketList(null)).toBeUndefined();
  });

  it('writes the moment of an error, or nothing for one it can’t read', () => {
    // Months count from 0, so 11 is December. Built from local parts, as the formatter writes
    // local time: the time zone doesn't matter.
    expect(formatErrorLogDate(new Date(2026, 11, 3, 9, 5, 7))).toBe('03/12/2026 09:05:07');
    expect(formatErrorLogDate('ontem')).toBe('');
  });
});
