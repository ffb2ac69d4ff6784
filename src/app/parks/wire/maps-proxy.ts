/*
 * Searches places and addresses through the backend's maps endpoints and turns the replies into
 * the app's own records. Predictions, place details and zip codes are fetched with `plainGet`,
 * which bypasses the app's HTTP client, while addresses at a position use that client. Either way
 * the work runs inside `attemptQuietly`, paired with a `GeolocationFailure` of the type chosen by
 * the method. Predictions are also matched with known parks by their address.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { HttpResponse } from '../../core/http/http-request';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { sendRequest } from '../../core/http/send-request';
import { toQueryString } from '../../core/http/to-query-string';
import { GeolocationFailure, GeolocationFailureType } from '../records/geolocation.failure';
import { DEFAULT_MAP_CENTER } from '../records/map-places';
import { PlacePrediction } from '../records/place-prediction';
import { Position } from '../records/position';
import { AddressAtPosition, ZipCodeAddress } from '../records/postal-address';
import { PredictionsQuery } from '../repositories/geolocation.repository';
import { ParkAddresses } from '../stores/park-addresses';
import { PlaceApiRecord, PredictionApiRecord, placeFromApi, predictionFromApi } from './place-api-record';

type Answer<Value> = Promise<Either<GeolocationFailure, Value>>;

/**
 * Same as the app's record but for the location, which `addressesAt` turns into a `Position`.
 */
interface AddressApiRecord extends Omit<AddressAtPosition, 'location'> {
  readonly location: { readonly lat: number; readonly lng: number };
}

const MAPS_URL = `${environment.apiBaseURL}/google/maps`;

/**
 * Returns a function, so the failure object is created when it is called for, not with every
 * request.
 */
const refusedAs = (type: GeolocationFailureType) => (): GeolocationFailure => new GeolocationFailure(type);

/** The maps provider, as the backend hands it on. */
@Injectable({ providedIn: 'root' })
export class MapsProxy {
  private readonly http = inject(CustomHttpClient);
  private readonly parkAddresses = inject(ParkAddresses);

  predictions({
    search: searchText,
    position = DEFAULT_MAP_CENTER,
    locationBound,
  }: PredictionsQuery): Answer<readonly PlacePrediction[]> {
    // Without `locationBound` no coordinates are sent, even if the caller gave a position. With it
    // and no position, the search is bound to the default map center.
    const nearby = locationBound ? { lat: position.latitude, lng: position.longitude } : {};
    return attemptQuietly(async () => {
      // Both have to succeed: if either the request or the reading of park addresses rejects,
      // there are no predictions at all.
      const [answer, parkAt] = await Promise.all([
        plainGet<{ predictions: readonly PredictionApiRecord[] }>(
          `/places?${toQueryString({ searchText, ...nearby })}`,
        ),
        this.parkAddresses.read(), // made ready while the backend thinks
      ]);
      // `predictionFromApi` throws for an entry without a street, and that fails the whole list,
      // not just the entry. `parkAt` looks a park up by the prediction's full description and may
      // find none.
      return answer.predictions.map((prediction) => predictionFromApi(prediction, parkAt));
    }, refusedAs(GeolocationFailureType.failToGetPredictions));
  }

  /**
   * Unlike a prediction from the search, the result carries a position but no park.
   */
  details(placeId: string): Answer<PlacePrediction> {
    return attemptQuietly(async () => {
      const answer = await plainGet<{ result: PlaceApiRecord }>(`/places/${pathSegment(placeId)}`);
      return placeFromApi(answer.result);
    }, refusedAs(GeolocationFailureType.failToGetPredictions));
  }

  addressesAt({ latitude, longitude }: Position): Answer<readonly AddressAtPosition[]> {
    return attemptQuietly(async () => {
      const url = `${MAPS_URL}/address/${pathSegment(latitude)}/${pathSegment(longitude)}`;
      const answer = await this.http.get<{ data: readonly AddressApiRecord[] }>({ url });
      // The coordinates are taken out of `location` and the rest is copied, so further address
      // fields from the backend reach the caller without a change here.
      return answeredData(answer).map(({ location: { lat, lng }, ...address }) => ({
        ...address,
        location: new Position({ latitude: lat, longitude: lng }),
      }));
    }, refusedAs(GeolocationFailureType.failToGetGpsPosition));
  }

  addressOf(zipCode: string): Answer<ZipCodeAddress> {
    return attemptQuietly(
      () => plainGet(`/geocode/${pathSegment(zipCode)}`),
      refusedAs(GeolocationFailureType.failToAccessLocationSettings),
    );
  }
}

/** Without the app's headers; a refusal is no news for the log of errors. */
async function plainGet<Data>(path: string): Promise<Data> {
  const answer = await sendRequest({ url: `${MAPS_URL}${path}`, method: 'GET' });
  // The status is checked by hand on this path: 200 to 299 pass, while 304 or 404, say, throw. The
  // callers run inside `attemptQuietly`, which is where the error ends up.
  if (answer.status < 200 || answer.status > 299) throw new Error(`The maps answered ${answer.status}`);
  // The cast checks nothing at run time; the caller's type argument has to match what the endpoint
  // sends.
  return answeredData(answer as HttpResponse<{ data: Data }>);
}
