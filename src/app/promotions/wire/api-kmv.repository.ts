/*
 * Sends three requests to the API about the partner `kmv` and gives each outcome back as an
 * `Either`. Every method builds its address and runs the request inside `attempt`, with `failed`
 * to turn the code of a server error into a `KmvFailure`. Two methods unwrap the body with
 * `answeredData`; the page id unwraps its own, because a missing value is a valid answer there.
 */
import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { InformedPromotion, KmvBanner, KmvFirstPageId } from '../records/kmv';
import { KmvFailure } from '../records/kmv.failure';
import { KmvRepository } from '../repositories/kmv.repository';

type Answer<Value> = Promise<Either<KmvFailure, Value>>;

const { apiBaseURL } = environment;
const failed = ({ code }: ServerError): KmvFailure => KmvFailure.failToCommunicateWithTheServer(code);

@Injectable({ providedIn: 'root' })
export class ApiKmvRepository extends KmvRepository {
  private readonly http = inject(CustomHttpClient);

  override registerUserInformedPromotion(): Answer<InformedPromotion> {
    const url = `${apiBaseURL}/user/register-user-informed-promotion`;
    const data = { partnerName: 'kmv' };
    return attempt(
      async () => answeredData(await this.http.post<{ data: InformedPromotion }>({ url, data })),
      failed,
    );
  }

  override getShowBanner(): Answer<KmvBanner> {
    const url = `${apiBaseURL}/discount/banner/kmv`;
    return attempt(async () => answeredData(await this.http.get<{ data: KmvBanner }>({ url })), failed);
  }

  /** Nothing under `data` is an answer too: there is no such page. */
  override getFirstPageId(): Answer<KmvFirstPageId> {
    const url = `${apiBaseURL}/discount/promotion/partner/kmv`;
    // A body of `{}` or `{ data: null }` gives null, which is a success. A body that is no object,
    // such as plain text or undefined, throws instead, and does so inside the callback so that
    // `attempt` gets the error.
    return attempt(async () => {
      const { data } = await this.http.get<{ data?: KmvFirstPageId } | undefined>({ url });
      if (typeof data !== 'object') throw new Error('The answer has no body');
      return data.data ?? null;
    }, failed);
  }
}
