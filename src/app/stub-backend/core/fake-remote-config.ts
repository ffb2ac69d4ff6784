import { Injectable } from '@angular/core';
import { RemoteConfig } from '../../core/remote-config/remote-config';

/** Nothing is fetched: every feature is on and no value published, unless `values` says otherwise. */
@Injectable({ providedIn: 'root' })
export class FakeRemoteConfig extends RemoteConfig {
  readonly values = new Map<string, string>();

  override async refresh(): Promise<void> {
    // The values are at hand.
  }

  override async getBoolean(key: string): Promise<boolean> {
    return (this.values.get(key) ?? 'true') === 'true';
  }

  override async getText(key: string): Promise<string> {
    return this.values.get(key) ?? '';
  }
}
