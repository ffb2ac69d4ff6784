import { Pipe, PipeTransform } from '@angular/core';

/** "Rua das Flores, " without what a missing number leaves at its end. */
@Pipe({ name: 'cleanupString' })
export class CleanupStringPipe implements PipeTransform {
  transform(value: string | null | undefined): string {
    return (value ?? '').replace(/[^\p{L}\p{N}]+$/u, '');
  }
}
