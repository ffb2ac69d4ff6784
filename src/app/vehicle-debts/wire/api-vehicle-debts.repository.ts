/*
 * Fetches plate totals and single payments over HTTP and fulfils the VehicleDebtsRepository
 * contract. Each call runs inside attempt, whose second argument turns a ServerError into a
 * VehicleDebtsFailure, so callers branch on an Either.
 */
import { Injectable, inject } from '@angular/core';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { VehicleDebtsPlateTotal } from '../records/vehicle-debts-plate-total';
import { VehicleDebtsFailure } from '../records/vehicle-debts.failure';
import { VehicleDebtsRepository } from '../repositories/vehicle-debts.repository';
import { VehicleDebtChargeApiRecord, toVehicleDebtCharge } from './vehicle-debt-charge-api';

/**
 * The fallback for server errors without a meaning of their own here; it keeps only the code,
 * which ends up in the message.
 */
const notReached = ({ code }: ServerError): VehicleDebtsFailure =>
  VehicleDebtsFailure.failToCommunicateWithTheServer(code);

@Injectable({ providedIn: 'root' })
export class ApiVehicleDebtsRepository extends VehicleDebtsRepository {
  private readonly http = inject(CustomHttpClient);

  /**
   * The return type is taken from the abstract method, so a change of the contract shows up here
   * as a compile error.
   */
  override getVehicleDebtsTotalValue(): ReturnType<VehicleDebtsRepository['getVehicleDebtsTotalValue']> {
    return attempt(async () => {
      const answer = await this.http.get<{ data: { licencePlates: VehicleDebtsPlateTotal[] } }>({
        url: `${environment.apiBaseURL}/vehicle-debts/total`,
      });
      // The plates go out just as the backend sends them: VehicleDebtsPlateTotal is both wire
      // format and record, so a field renamed by the backend needs a mapping here.
      return answeredData(answer).licencePlates;
    }, notReached);
  }

  override getVehicleDebtChargeById(
    chargeId: string,
  ): ReturnType<VehicleDebtsRepository['getVehicleDebtChargeById']> {
    return attempt(
      async () => {
        const answer = await this.http.get<{ data: VehicleDebtChargeApiRecord }>({
          url: `${environment.apiBaseURL}/charges/${pathSegment(chargeId)}`,
        });
        // Converted inside the attempted function, so an error thrown by the mapping also reaches
        // attempt.
        return toVehicleDebtCharge(answeredData(answer));
      },
      (error) =>
        error.errorType === ServerErrorCode.chargeNotFoundError
          ? VehicleDebtsFailure.failToGetCharge()
          : notReached(error),
    );
  }
}
