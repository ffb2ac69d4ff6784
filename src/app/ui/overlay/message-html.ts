/**
 * Ionic draws the messages of its alerts, toasts and loading overlays as HTML. This makes any text, also one that
 * comes from outside, show as it was written; only "<br>" stays a line break.
 */
export function messageHtml(text: string): string {
  return text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('&lt;br>', '<br>');
}
