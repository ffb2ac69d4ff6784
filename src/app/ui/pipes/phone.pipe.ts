import { Pipe, PipeTransform } from '@angular/core';
import { formatPhone } from './format-phone';

/** A mobile number with its area code, with or without the country's. */
@Pipe({ name: 'phone' })
export class PhonePipe implements PipeTransform {
  transform(value: string | number | null | undefined): string {
    const digits = String(value ?? '').replace(/\D/g, '');
    if (digits.length > 12) return `+${digits.slice(0, 2)} ${formatPhone(digits.slice(2))}`;
    return digits.length > 10 ? formatPhone(digits) : '';
  }
}
