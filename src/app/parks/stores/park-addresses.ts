import { Injectable, inject } from '@angular/core';
import { AddressKey, addressKeyOf, isSameAddress } from '../records/address-key';
import { Park } from '../records/park';
import { KnownParks } from './known-parks';

/** Finds the partner park at an address, however the address is spelled. */
@Injectable({ providedIn: 'root' })
export class ParkAddresses {
  private readonly knownParks = inject(KnownParks);
  /** By address: there are many parks, and every search compares them all. */
  private readonly keys = new Map<string, AddressKey>();

  /** The parks, ready to be searched by address. */
  async read(): Promise<(address: string) => Park | undefined> {
    const parks = (await this.knownParks.read())
      .filter(({ showInTheMap, fullAddress }) => showInTheMap !== false && fullAddress)
      .map((park) => ({ park, key: this.keyOf(park.fullAddress) }));
    return (address) => {
      const wanted = addressKeyOf(address);
      return parks.find(({ key }) => isSameAddress(key, wanted))?.park;
    };
  }

  private keyOf(address: string): AddressKey {
    const known = this.keys.get(address);
    if (known) return known;
    const key = addressKeyOf(address);
    this.keys.set(address, key);
    return key;
  }
}
