import { Pipe, PipeTransform } from '@angular/core';
import { TZDate } from '@date-fns/tz';
import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';

/** An instant on the clock of São Paulo, where the car parks are, whatever the phone's own time zone. */
@Pipe({ name: 'formatDateTime' })
export class FormatDateTimePipe implements PipeTransform {
  transform(instant: Date | number | string | null | undefined, mode: 'full' | 'hour' = 'full'): string {
    const date = new Date(instant ?? NaN);
    if (!isValid(date)) return '';
    const pattern = mode === 'hour' ? 'HH:mm' : 'dd/MM/yyyy - HH:mm';
    return format(new TZDate(date.getTime(), 'America/Sao_Paulo'), pattern);
  }
}
