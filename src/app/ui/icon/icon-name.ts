import type drawings from './drawings.json';

/** The names of the icon set; `npm run icons` draws a new one once the table names its drawing. */
export type IconName = keyof typeof drawings;
