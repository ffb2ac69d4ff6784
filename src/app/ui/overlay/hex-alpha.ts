/** The opacity, 0 to 1, as the two digits that end a colour such as "#6E4BFF80". */
export function hexAlpha(opacity: number | string | undefined, withoutOpacity: string): string {
  if (!opacity) return withoutOpacity;
  const share = Number.isNaN(Number(opacity)) ? 1 : Math.min(Math.max(Number(opacity), 0), 1);
  return Math.round(share * 255)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0');
}
