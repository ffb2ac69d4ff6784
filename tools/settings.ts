/*
 * Reads an optional JSON file of settings and checks it against the environment defaults.
 * readSettings parses the file and hands the record to fault, which walks it recursively and
 * returns the first mismatch; readSettings throws that as an error. Keys may be left out, since
 * only those present are checked, and defaults are not merged in.
 */
import { readFileSync } from 'node:fs';
import {
  ENVIRONMENT_CHOICES,
  ENVIRONMENT_DEFAULTS,
} from '../src/app/core/environment/environment.defaults.ts';

type Settings = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Settings =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const kindOf = (value: unknown): string =>
  isRecord(value) ? 'record' : Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value;

/** What is wrong with the settings, in one sentence; nothing when they fit the environment record. */
function fault(settings: Settings, defaults: Settings, path = ''): string | undefined {
  for (const [key, value] of Object.entries(settings)) {
    const name = path + key;
    // Own keys only, so an inherited name such as `toString` is refused too.
    if (!Object.hasOwn(defaults, key)) return `"${name}" is no setting of this app.`;

    const expected = defaults[key];
    if (kindOf(value) !== kindOf(expected)) return `"${name}" must be a ${kindOf(expected)}.`;

    // Choices are looked up by the full dotted path: key `b` inside record `a` is found under
    // `a.b`.
    const choices: readonly unknown[] | undefined =
      ENVIRONMENT_CHOICES[name as keyof typeof ENVIRONMENT_CHOICES];
    if (choices && !choices.includes(value)) return `"${name}" must be one of: ${choices.join(', ')}.`;

    const inner = isRecord(value) && isRecord(expected) ? fault(value, expected, `${name}.`) : undefined;
    if (inner) return inner;
  }
  return undefined;
}

/** The settings of the JSON file that `APP_SETTINGS` names; throws a sentence when the build can't use them. */
export function readSettings(file = process.env['APP_SETTINGS']): Settings {
  // An unset or empty variable gives an empty record, without touching the disk.
  if (!file) return {};
  let settings: unknown;
  try {
    settings = JSON.parse(readFileSync(file, 'utf8'));
  } catch (error) {
    throw new Error(`APP_SETTINGS names ${file}, which can't be read: ${(error as Error).message}`, {
      cause: error,
    });
  }
  const wrong = isRecord(settings) ? fault(settings, ENVIRONMENT_DEFAULTS) : 'It must hold one record.';
  if (wrong) throw new Error(`The settings in ${file} don't fit: ${wrong}`);
  return settings as Settings;
}
