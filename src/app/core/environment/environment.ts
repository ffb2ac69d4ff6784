/*
 * Lays the build's own settings over the defaults once, when the module loads, and types the
 * result.
 */
import { ENVIRONMENT_CHOICES, ENVIRONMENT_DEFAULTS } from './environment.defaults';

type Choices = typeof ENVIRONMENT_CHOICES;

/**
 * The choices become unions such as 'web' | 'android' | 'ios', where the defaults alone would say
 * string.
 */
export type Environment = Readonly<
  Omit<typeof ENVIRONMENT_DEFAULTS, keyof Choices> & { [Name in keyof Choices]: Choices[Name][number] }
>;

// Both are written into the code by the build (angular.json, tools/ng.ts).
declare const APP_PRODUCTION: boolean;
declare const APP_SETTINGS: object;

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function merge(base: Record<string, unknown>, over: Record<string, unknown>): Record<string, unknown> {
  const merged = { ...base };
  for (const [key, value] of Object.entries(over)) {
    const current = base[key];
    // Only two records merge key by key; a list, a text or null replaces the default whole. So {
    // firebase: { apiKey: 'x' } } changes that key and keeps the other Firebase settings.
    merged[key] = isRecord(current) && isRecord(value) ? merge(current, value) : value;
  }
  return merged;
}

/** The settings of this build; nothing changes them at run time. */
export const environment = merge(
  { ...ENVIRONMENT_DEFAULTS, production: APP_PRODUCTION, provider: APP_PRODUCTION ? 'real' : 'fake' },
  APP_SETTINGS as Record<string, unknown>,
) as Environment;

/**
 * 17, 0 and 8 give "17.0.8"; the api number stays out.
 */
export function versionText({ appVersion }: Environment = environment): string {
  return [appVersion.major, appVersion.minor, appVersion.patch].join('.');
}
