import { Pipe, PipeTransform, inject } from '@angular/core';
import { DomSanitizer, SafeHtml } from '@angular/platform-browser';
import { sanitizeHtml } from './sanitize-html';

/** Markup from outside for `[innerHTML]`, with the inline styles that the framework's own sanitiser drops. */
@Pipe({ name: 'safeHtml' })
export class SafeHtmlPipe implements PipeTransform {
  private readonly sanitizer = inject(DomSanitizer);

  transform(markup: string | null | undefined): SafeHtml {
    // eslint-disable-next-line no-restricted-syntax -- the one place that trusts markup, after cleaning it
    return markup ? this.sanitizer.bypassSecurityTrustHtml(sanitizeHtml(markup)) : '';
  }
}
