import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

/** The moment of a logged error for the help desk, in the phone's time; empty when it can't be read. */
export function formatErrorLogDate(moment: Date | string | number): string {
  const date = new Date(moment);
  return isValid(date) ? format(date, 'dd/MM/yyyy HH:mm:ss') : '';
}
