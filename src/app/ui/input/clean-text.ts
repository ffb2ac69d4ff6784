/**
 * Reduces a text to plain ASCII, the form in which the backend takes it: accents and ligatures are resolved into
 * their letters, emoji and everything else are dropped.
 */
export function toPlainAscii(text: string): string {
  return text
    .replace(/\p{Extended_Pictographic}|[\uFE0E\uFE0F]/gu, '')
    .normalize('NFKD')
    .replace(/[^\x20-\x7E]/g, '')
    .trim();
}
