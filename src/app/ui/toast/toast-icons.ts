/** Where the drawing of an icon path such as "vantro/success.svg" lies. */
export function iconFile(iconPath: string): string {
  return `assets/icons/${iconPath}`;
}
