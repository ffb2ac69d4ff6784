/*
 * Reads a published text and converts it to the type of the caller's default. Empty text counts as
 * unpublished.
 */
import { appInjector } from '../injector/app-injector';
import { RemoteConfig } from './remote-config';

/** A published value, read as what its default is; the default where nothing fitting was published. */
export async function getRemoteConfigValue(key: string, fallback: boolean): Promise<boolean>;
export async function getRemoteConfigValue(key: string, fallback: number): Promise<number>;
export async function getRemoteConfigValue(key: string, fallback: string): Promise<string>;
export async function getRemoteConfigValue(
  key: string,
  fallback: boolean | number | string,
): Promise<boolean | number | string> {
  const text = await appInjector.get(RemoteConfig).getText(key);
  if (!text) return fallback;
  // Only the exact text "true" counts: "TRUE" gives false, even where the default is true.
  if (typeof fallback === 'boolean') return text === 'true';
  if (typeof fallback === 'string') return text;
  // "7.5" gives 7.5; "abc" becomes NaN and "Infinity" isn't finite, so both give the default.
  return Number.isFinite(Number(text)) ? Number(text) : fallback;
}
