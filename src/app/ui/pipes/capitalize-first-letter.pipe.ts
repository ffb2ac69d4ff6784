/*
 * Offers `toTitleCase` to templates; null and undefined come out as empty text.
 */
import { Pipe, PipeTransform } from '@angular/core';
import { toTitleCase } from './to-title-case';

@Pipe({ name: 'capitalizeFirstLetter' })
export class CapitalizeFirstLetterPipe implements PipeTransform {
  transform(value: string | null | undefined): string {
    return toTitleCase(value);
  }
}
