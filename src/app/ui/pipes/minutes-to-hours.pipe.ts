/*
 * Turns minutes into hours and minutes, with "00h00" for what is negative or no number.
 */
import { Pipe, PipeTransform } from '@angular/core';

const twoDigits = (value: number): string => String(value).padStart(2, '0');

/** 135 minutes as "02h15", full hours as "02h". */
@Pipe({ name: 'minutesToHours' })
export class MinutesToHoursPipe implements PipeTransform {
  transform(value: number | string | null | undefined): string {
    // `parseInt` reads the number that a text begins with, so "90 min" counts as 90; null becomes
    // NaN.
    const minutes = typeof value === 'string' ? parseInt(value, 10) : Math.floor(value ?? NaN);
    if (!Number.isFinite(minutes) || minutes < 0) return '00h00';
    const rest = minutes % 60;
    return `${twoDigits(Math.floor(minutes / 60))}h${rest ? twoDigits(rest) : ''}`;
  }
}
