import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../analytics/analytics.repository';
import { AppLifecycle } from '../device/app-lifecycle';
import { NetworkStatus, PhoneNetwork } from '../device/phone-network';
import { environment } from '../environment/environment';
import { appInjector } from '../injector/app-injector';
import { OfflineStay } from './offline-stay.port';
import { SignalStore } from './signal-store';

interface ConnectivityRecord {
  readonly isConnected: boolean;
  readonly connectionType?: string;
}

/** Whether the phone is online; while what was done offline is still being sent, it is not. */
@Injectable({ providedIn: 'root' })
export class ConnectivityState extends SignalStore<ConnectivityRecord> {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly lifecycle = inject(AppLifecycle);
  private readonly network = inject(PhoneNetwork);

  private areListenersRegistered = false;
  private newestStatus?: NetworkStatus;
  private readonly listeners: (() => void)[] = [];

  readonly isConnected = this.select('isConnected');
  readonly connectionType = this.select('connectionType');

  constructor() {
    super();
    void this.initialize();
  }

  async initialize(): Promise<void> {
    if (this.areListenersRegistered) return;
    this.areListenersRegistered = true;

    this.network.onChange((status) => void this.handleNetworkChange(status));
    this.lifecycle.onActive(() => void this.applyCurrentStatus());
    await this.applyCurrentStatus({ isStart: true });
  }

  /** Calls back after each status that was applied, also one that changed nothing: the app may have come to the front. */
  onStatus(listener: () => void): void {
    this.listeners.push(listener);
  }

  async handleNetworkChange(status: NetworkStatus): Promise<void> {
    this.newestStatus = status;
    const offlineStay = appInjector.get(OfflineStay);

    if (status.connected) await offlineStay.replay().catch(() => undefined);
    // A replay can be long: a newer status may have been applied meanwhile.
    if (this.newestStatus === status) {
      this.setState({ isConnected: status.connected, connectionType: status.connectionType });
    }
    for (const listener of this.listeners) listener();
    void this.analytics.trackEvent('[network]_network_type', { type: status.connectionType });
    if (status.connected) await offlineStay.cancelReminder();
  }

  protected override getInitialState(): ConnectivityRecord {
    return { isConnected: true };
  }

  private async applyCurrentStatus({ isStart = false } = {}): Promise<void> {
    const statusBefore = this.newestStatus;
    const status = await this.network.getStatus();
    if (this.newestStatus !== statusBefore) return; // a change was reported while this one was asked for

    // The stubs need no network to start with; going offline later can still be tried.
    const connected = status.connected || (isStart && environment.provider === 'fake');
    await this.handleNetworkChange({ ...status, connected });
  }
}
