/*
 * Answers remote-config questions from the Firebase plugin. Refresh and both reads go through one
 * private helper, which checks for a project, starts the Firebase app and only then loads the
 * plugin. Without a project the helper yields undefined, which the reads turn into false or empty
 * text.
 */
import { Injectable } from '@angular/core';
import type { FirebaseRemoteConfigPlugin } from '@capacitor-firebase/remote-config';
import { hasFirebaseProject, startFirebaseApp } from '../firebase/firebase-app';
import { RemoteConfig } from './remote-config';

/** Firebase's Remote Config, loaded late. A build without a Firebase project has nothing published for it. */
@Injectable({ providedIn: 'root' })
export class FirebaseRemoteConfig extends RemoteConfig {
  override async refresh(): Promise<void> {
    try {
      await this.ask((config) => config.setMinimumFetchInterval({ minimumFetchIntervalInSeconds: 300 }));
      // Skipped when setting the interval fails, since one catch covers both steps.
      await this.ask((config) => config.fetchAndActivate());
    } catch {
      // The values of the last fetch go on applying.
    }
  }

  /**
   * Unlike a refresh, a read catches nothing: if Firebase can't start or the plugin can't load,
   * the caller gets the rejection.
   */
  override async getBoolean(key: string): Promise<boolean> {
    return (await this.ask((config) => config.getBoolean({ key })))?.value ?? false;
  }

  override async getText(key: string): Promise<string> {
    return (await this.ask((config) => config.getString({ key })))?.value ?? '';
  }

  private async ask<Answer>(
    question: (config: FirebaseRemoteConfigPlugin) => Promise<Answer>,
  ): Promise<Answer | undefined> {
    if (!hasFirebaseProject()) return undefined;
    await startFirebaseApp();
    const { FirebaseRemoteConfig: config } = await import('@capacitor-firebase/remote-config');
    return question(config);
  }
}
