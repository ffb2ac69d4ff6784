/*
 * Reads and changes a user's favorite places, and looks up special places with the parks
 * recommended for them. Calls that expect data go through `read`; deleting and renaming call
 * `attemptQuietly` directly because they have no data to take out. They share one failure,
 * `failed`. `getAllMatchesParks` builds on two of the other methods: it fetches the special
 * places, then the details of each, and boils them down to pairs of park and type.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { HttpResponse } from '../../core/http/http-request';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { AirportParkMatch } from '../records/airport-park-match';
import { FavoritePlaceRecord, NewFavoritePlace } from '../records/favorite-place';
import { PlaceRepositoryFailure } from '../records/place-repository.failure';
import { Position } from '../records/position';
import { SpecialPlaceDetails } from '../records/special-place-details';
import { PlaceRepository } from '../repositories/place.repository';
import { ParkApiRecord, parksFromApi } from './park-api-record';

type Answer<Value> = Promise<Either<PlaceRepositoryFailure, Value>>;

/**
 * Differs from the app's own record in two parts: coordinates may come as text or as numbers, and
 * the parks are still in the backend's shape.
 */
interface SpecialPlaceApiRecord extends Omit<SpecialPlaceDetails, 'position' | 'recommendedParks'> {
  readonly position: { readonly lat: number | string; readonly lng: number | string };
  readonly recommendedParks: readonly ParkApiRecord[];
}

const PLACES_URL = `${environment.apiBaseURL}/place`;
const FAVORITES_URL = `${PLACES_URL}/favorite`;

function specialPlaceFromApi({
  position,
  recommendedParks,
  ...place
}: SpecialPlaceApiRecord): SpecialPlaceDetails {
  // `Number` turns "-23.5" into -23.5, leaves numbers alone and gives NaN for text that isn't
  // numeric. The remaining fields pass through unchanged.
  return {
    ...place,
    position: new Position({ latitude: Number(position.lat), longitude: Number(position.lng) }),
    recommendedParks: parksFromApi(recommendedParks),
  };
}

const failed = PlaceRepositoryFailure.failToCommunicateWithTheServer;

@Injectable({ providedIn: 'root' })
export class ApiPlaceRepository extends PlaceRepository {
  private readonly http = inject(CustomHttpClient);

  override getFavoritePlaces(): Answer<readonly FavoritePlaceRecord[]> {
    return this.read(() => this.http.get({ url: FAVORITES_URL }));
  }

  override createFavoritePlace({ id, nickname, type }: NewFavoritePlace): Answer<FavoritePlaceRecord> {
    return this.read(() => this.http.post({ url: FAVORITES_URL, data: { type, referenceId: id, nickname } }));
  }

  override deleteFavPlace(id: string): Answer<void> {
    // `void` drops the response, so the answer tells of success or failure and carries no value.
    return attemptQuietly(
      async () => void (await this.http.delete({ url: `${FAVORITES_URL}/${pathSegment(id)}` })),
      failed,
    );
  }

  override updateFavPlace({
    id,
    nickname,
  }: {
    readonly id: string;
    readonly nickname: string;
  }): Answer<void> {
    return attemptQuietly(async () => {
      await this.http.patch({ url: `${FAVORITES_URL}/${pathSegment(id)}`, data: { nickname } });
    }, failed);
  }

  override getSpecialPlaces(): Answer<Readonly<Record<string, string>>> {
    return this.read(() => this.http.get({ url: `${PLACES_URL}/match` }));
  }

  override getSpecialPlaceDetails(id: string): Answer<SpecialPlaceDetails> {
    return attemptQuietly(async () => {
      const url = `${PLACES_URL}/${pathSegment(id)}/details`;
      return specialPlaceFromApi(answeredData(await this.http.get<{ data: SpecialPlaceApiRecord }>({ url })));
    }, failed);
  }

  /**
   * Leaves failures out instead of reporting them: without the list of places the result is empty,
   * and a place whose details fail adds no parks. An empty array can therefore mean an error as
   * well as no matches.
   */
  override async getAllMatchesParks(): Promise<readonly AirportParkMatch[]> {
    const places = await this.getSpecialPlaces();
    if (places.isLeft()) return [];
    // Several names may lead to the same id; the set makes that one request instead of several.
    const ids = new Set(Object.values(places.extract()));
    // The requests run side by side. This relies on a failed one resolving to a `Left`, since a
    // single rejection would make `Promise.all` reject as a whole.
    const details = await Promise.all([...ids].map((id) => this.getSpecialPlaceDetails(id)));
    // Parks aren't made unique: one recommended by two places appears twice.
    return details
      .flatMap((place) => (place.isRight() ? place.extract().recommendedParks : []))
      .map(({ id: parkId }) => ({ parkId, type: 'airport' }));
  }

  /**
   * Takes a function, not a promise, so that the request starts inside `attemptQuietly` and an
   * error thrown while it is being built is dealt with there too.
   */
  private read<Data>(request: () => Promise<HttpResponse<{ data: Data }>>): Answer<Data> {
    return attemptQuietly(async () => answeredData(await request()), failed);
  }
}
