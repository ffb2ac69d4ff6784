/*
 * Reports the current page, the user and survived errors to Crashlytics. Each method first loads
 * the plugin through `plugin`; `recordException` also has `stackFrames` take the error's stack
 * apart.
 */
import { Injectable } from '@angular/core';
import type { FirebaseCrashlyticsPlugin, StackFrame } from '@capacitor-firebase/crashlytics';
import { User } from '../../accounts/records/user';
import { AnalyticsService } from './analytics-service';

/**
 * The plugin is handed over inside an object because awaiting it directly would call its `then`.
 */
const plugin = async (): Promise<{ crashlytics: FirebaseCrashlyticsPlugin }> => {
  const { FirebaseCrashlytics } = await import('@capacitor-firebase/crashlytics');
  return { crashlytics: FirebaseCrashlytics };
};

/** "at name (file:line:column)" in Chromium's stacks, "name@file:line:column" in Safari's. */
const FRAME = /^\s*(?:at (?:(?<called>.+) \()?|(?<name>.*)@)(?<file>.+?):(?<line>\d+)(?::\d+)?\)?$/;

function stackFrames(error: unknown): StackFrame[] {
  // Anything thrown that isn't an `Error` has no stack to read and yields no frames.
  const lines = (error instanceof Error ? error.stack : undefined)?.split('\n') ?? [];
  return lines.flatMap((line) => {
    const frame = FRAME.exec(line)?.groups;
    // Lines that are no frame, such as the leading "Error: failed", are dropped.
    if (!frame) return [];
    // An anonymous frame, "at file.js:12:5", has neither name and gets an empty one.
    const functionName = frame['called'] ?? frame['name'] ?? '';
    return [{ functionName, fileName: frame['file'], lineNumber: Number(frame['line']) }];
  });
}

/** Reports of crashes and of errors that the app survived. */
@Injectable({ providedIn: 'root' })
export class Crashlytics implements AnalyticsService {
  async trackView(route: string): Promise<void> {
    const { crashlytics } = await plugin();
    // The key stays set, so later reports carry the page last viewed.
    await crashlytics.setCustomKey({ key: 'page', value: route, type: 'string' });
  }

  async identifyUser({ id = '' }: User): Promise<void> {
    const { crashlytics } = await plugin();
    await crashlytics.setUserId({ userId: id });
  }

  async recordException(error: unknown): Promise<void> {
    const { crashlytics } = await plugin();
    await crashlytics.recordException({ message: 'Erro não-fatal', stacktrace: stackFrames(error) });
  }
}
