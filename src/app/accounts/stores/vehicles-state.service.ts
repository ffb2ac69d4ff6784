/*
 * Holds the list of vehicles and the selected one as signal state, with the device's storage as
 * the first source and the backend as the second. loadVehicles finds a list, carries the selection
 * over by id and installs both in one step. The fetched list is stored before it is installed, so
 * the next plain load needs no request.
 */
import { Injectable, inject } from '@angular/core';
import { UserData } from '../../core/session/user-data';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SignalStore } from '../../core/store/signal-store';
import { Vehicle } from '../records/vehicle';
import { VehicleRepository } from '../repositories/vehicle.repository';

interface VehiclesState {
  readonly vehicles: readonly Vehicle[];
  readonly selectedVehicle?: Vehicle;
}

/** The user's vehicles, and the one that they are driving. */
@Injectable({ providedIn: 'root' })
export class VehiclesStateService extends SignalStore<VehiclesState> {
  private readonly connectivity = inject(ConnectivityState);
  private readonly repository = inject(VehicleRepository);
  private readonly storage = inject(StorageRepository);

  readonly vehicles = this.select('vehicles');
  readonly selectedVehicle = this.select('selectedVehicle');

  constructor() {
    super();
    // Without this, the next user to sign in would start with the previous one's vehicles.
    inject(UserData).forgetAtSignOut(() => this.clear());
  }

  /** Gives the list that it installed: an empty one when none can be had. */
  async loadVehicles({ forceRefresh = false } = {}): Promise<readonly Vehicle[]> {
    const vehicles = await this.findVehicles(forceRefresh);
    // Matched by id, not by object, because a refresh brings new objects. With 2 selected, [1, 2]
    // keeps 2 in its new version, while [1] falls back to 1 and an empty list leaves undefined.
    const selected = vehicles.find(({ id }) => id === this.selectedVehicle()?.id);
    this.setState({ vehicles, selectedVehicle: selected ?? vehicles[0] });
    return vehicles;
  }

  setSelectedVehicle(vehicle?: Vehicle): void {
    // The listed version is preferred, as the caller's may be out of date; a vehicle that isn't
    // listed is taken as given.
    const listed = this.vehicles().find(({ id }) => id === vehicle?.id);
    this.setState({ selectedVehicle: listed ?? vehicle });
  }

  protected override getInitialState(): VehiclesState {
    return { vehicles: [] };
  }

  private async findVehicles(forceRefresh: boolean): Promise<readonly Vehicle[]> {
    const stored = forceRefresh ? undefined : await this.storage.read('vehicles');
    // An empty array would pass this test too and block the fetch for good, which is why store()
    // deletes the copy instead of writing an empty one.
    if (stored) return stored;
    if (!this.connectivity.isConnected()) return [];

    const fetched = await this.repository.getVehicles({ forceRefresh });
    // A failed request leaves the stored copy untouched and falls back to it, also after a forced
    // refresh.
    if (fetched.isLeft()) return (await this.storage.read('vehicles')) ?? [];
    await this.store(fetched.extract());
    return fetched.extract();
  }

  /** What is stored has at least one vehicle: a check-in without a network counts on it. */
  private async store(vehicles: readonly Vehicle[]): Promise<void> {
    if (vehicles.length > 0) await this.storage.setStorage('vehicles', vehicles);
    else await this.storage.deleteFromStorage('vehicles');
  }
}
