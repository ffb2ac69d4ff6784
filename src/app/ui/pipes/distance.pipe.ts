/*
 * Writes metres as text, in kilometres from 1000 on.
 */
import { Pipe, PipeTransform } from '@angular/core';

@Pipe({ name: 'distance' })
export class DistancePipe implements PipeTransform {
  transform(meters: number | null | undefined): string {
    const distance = meters ?? 0;
    // The unit is chosen before rounding, so 999.5 gives "1000 m".
    if (distance < 1000) return `${Math.round(distance)} m`;
    const kilometers = distance / 1000;
    return `${Number.isInteger(kilometers) ? kilometers : kilometers.toFixed(1)} km`;
  }
}
