/*
 * Creates, lists and deletes the user's licence plates at the backend and turns errors into
 * VehicleRepositoryFailure. Reading the list prefers the stored copy and goes to the network when
 * there is none or a refresh is forced. Choosing a vehicle is left to VehiclePickerService.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { StorageRepository } from '../../core/storage/storage.repository';
import { LicensePlate } from '../records/license-plate';
import { Vehicle } from '../records/vehicle';
import { VehicleRepositoryFailure } from '../records/vehicle-repository.failure';
import { VehicleRepository } from '../repositories/vehicle.repository';
import { VehiclePickerService } from '../services/vehicle-picker.service';
import { VehicleApiRecord, vehicleFromApi } from './vehicle-api-record';

const PLATE_URL = `${environment.apiBaseURL}/plate`;

@Injectable({ providedIn: 'root' })
export class ApiVehicleRepository extends VehicleRepository {
  private readonly http = inject(CustomHttpClient);
  private readonly picker = inject(VehiclePickerService);
  private readonly storage = inject(StorageRepository);

  /**
   * An invalid plate is refused without a request. A valid one is sent without its hyphen.
   */
  override async createPlate(plate: LicensePlate): Promise<Either<VehicleRepositoryFailure, void>> {
    if (!plate.isValid) return Left(VehicleRepositoryFailure.invalidParametersToCreateALicensePlate());
    return attempt(async () => {
      await this.http.post({ url: PLATE_URL, data: { plate: plate.withoutHyphen() } });
    }, VehicleRepositoryFailure.failToCommunicateWithTheServer);
  }

  override async getVehicles({ forceRefresh = false } = {}): Promise<
    Either<VehicleRepositoryFailure, readonly Vehicle[]>
  > {
    // A forced refresh skips the store altogether. A stored empty list still counts as an answer,
    // since an empty array is truthy, so it causes no request.
    const stored = forceRefresh ? undefined : await this.storage.read('vehicles');
    if (stored) return Right(stored);

    // The error is reduced to its errorType, because the next step only has to tell "no plates"
    // from a real failure.
    const fetched = await attempt(
      () => this.fetchVehicles(),
      ({ errorType }) => errorType,
    );
    if (fetched.isRight()) return Right(fetched.extract());
    // The backend reports a user without plates as an error. Here that is a valid result, an empty
    // list, so callers don't show a failure to somebody who has no vehicle yet.
    const hasNone = fetched.extract() === ServerErrorCode.noLicencePlateFound;
    return hasNone ? Right([]) : Left(VehicleRepositoryFailure.failToGetVehicles());
  }

  /**
   * Takes the plate as plain text and doesn't validate it; pathSegment keeps it within one segment
   * of the address.
   */
  override deleteVehicle(plate: string): Promise<Either<VehicleRepositoryFailure, void>> {
    return attempt(async () => {
      await this.http.delete({ url: `${PLATE_URL}/${pathSegment(plate)}` });
    }, VehicleRepositoryFailure.failToDeleteVehicle);
  }

  override selectVehicle(): Promise<Either<VehicleRepositoryFailure, Vehicle>> {
    return this.picker.selectVehicle();
  }

  private async fetchVehicles(): Promise<readonly Vehicle[]> {
    const answer = await this.http.get<{ data: readonly VehicleApiRecord[] }>({ url: PLATE_URL });
    return vehicleFromApi(answeredData(answer));
  }
}
