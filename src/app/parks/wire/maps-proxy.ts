import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { HttpResponse } from '../../core/http/http-request';
import { jsonBody } from '../../core/http/json-body';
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
import { eitherFrom } from './either-from';
import { PlaceApiRecord, PredictionApiRecord, placeFromApi, predictionFromApi } from './place-api-record';

type Answer<Value> = Promise<Either<GeolocationFailure, Value>>;

interface AddressApiRecord extends Omit<AddressAtPosition, 'location'> {
  readonly location: { readonly lat: number; readonly lng: number };
}

const MAPS_URL = `${environment.apiBaseURL}/google/maps`;

/** An answer with nothing in it is as bad as none. */
function refusals(type: GeolocationFailureType): Record<'failed' | 'empty', () => GeolocationFailure> {
  const failed = (): GeolocationFailure => new GeolocationFailure(type);
  return { failed, empty: failed };
}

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
    const nearby = locationBound ? { lat: position.latitude, lng: position.longitude } : {};
    return eitherFrom(async () => {
      const [answer, parkAt] = await Promise.all([
        plainGet<{ predictions: readonly PredictionApiRecord[] }>(
          `/places?${toQueryString({ searchText, ...nearby })}`,
        ),
        this.parkAddresses.read(), // made ready while the backend thinks
      ]);
      return answer?.predictions.map((prediction) => predictionFromApi(prediction, parkAt));
    }, refusals(GeolocationFailureType.failToGetPredictions));
  }

  details(placeId: string): Answer<PlacePrediction> {
    return eitherFrom(async () => {
      const answer = await plainGet<{ result: PlaceApiRecord }>(`/places/${pathSegment(placeId)}`);
      return answer && placeFromApi(answer.result);
    }, refusals(GeolocationFailureType.failToGetPredictions));
  }

  addressesAt({ latitude, longitude }: Position): Answer<readonly AddressAtPosition[]> {
    return eitherFrom(async () => {
      const url = `${MAPS_URL}/address/${pathSegment(latitude)}/${pathSegment(longitude)}`;
      const { data } = jsonBody(await this.http.get<{ data: readonly AddressApiRecord[] }>({ url }));
      return data?.map(({ location: { lat, lng }, ...address }) => ({
        ...address,
        location: new Position({ latitude: lat, longitude: lng }),
      }));
    }, refusals(GeolocationFailureType.failToGetGpsPosition));
  }

  addressOf(zipCode: string): Answer<ZipCodeAddress> {
    return eitherFrom(
      () => plainGet(`/geocode/${pathSegment(zipCode)}`),
      refusals(GeolocationFailureType.failToAccessLocationSettings),
    );
  }
}

/** Without the app's headers; a refusal is no news for the log of errors. */
async function plainGet<Data>(path: string): Promise<Data | undefined> {
  const answer = await sendRequest({ url: `${MAPS_URL}${path}`, method: 'GET' });
  if (answer.status < 200 || answer.status > 299) throw new Error(`The maps answered ${answer.status}`);
  return jsonBody(answer as HttpResponse<{ data: Data }>).data;
}
