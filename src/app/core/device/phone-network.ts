import { Injectable } from '@angular/core';
import { ConnectionStatus, Network } from '@capacitor/network';

export type NetworkStatus = ConnectionStatus;

/** The network as the phone, or the browser, reports it. */
@Injectable({ providedIn: 'root' })
export class PhoneNetwork {
  getStatus(): Promise<NetworkStatus> {
    return Network.getStatus();
  }

  onChange(listener: (status: NetworkStatus) => void): void {
    void Network.addListener('networkStatusChange', listener);
  }
}
