import { Injectable, inject } from '@angular/core';
import { Either } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { toQueryString } from '../../core/http/to-query-string';
import { appInjector } from '../../core/injector/app-injector';
import { SingleStayStateService } from '../../stays/stores/single-stay-state.service';
import { Coupon, Promotion } from '../records/coupon';
import { DiscountsFailure } from '../records/discounts.failure';
import { CouponQuery, DiscountsRepository, PromotionQuery } from '../repositories/discounts.repository';

@Injectable({ providedIn: 'root' })
export class ApiDiscountsRepository extends DiscountsRepository {
  private readonly http = inject(CustomHttpClient);

  /** While a pay-per-stay stay runs, the backend says which coupons are good at its park. */
  override getCoupons(query: CouponQuery = {}): Promise<Either<DiscountsFailure, readonly Coupon[]>> {
    const currentParkId = appInjector.get(SingleStayStateService).parkId() || undefined;
    return this.list('/coupon/valid', { ...query, currentParkId });
  }

  override getPromotions(
    query: PromotionQuery = {},
  ): Promise<Either<DiscountsFailure, readonly Promotion[]>> {
    return this.list('/promotion', query);
  }

  private list<Item>(path: string, query: object): Promise<Either<DiscountsFailure, readonly Item[]>> {
    const parameters = toQueryString(query);
    const url = `${environment.apiBaseURL}${path}${parameters && `?${parameters}`}`;
    return attempt(
      async () => (await this.http.get<{ data: readonly Item[] }>({ url })).data.data,
      DiscountsFailure.failToCommunicateWithTheServer,
    );
  }
}
