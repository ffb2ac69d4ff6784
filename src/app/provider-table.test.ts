import { ProviderToken } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SessionService } from './core/session/session.service';
import { ConnectivityState } from './core/store/connectivity-state';
import { ports } from './ports';
import { DiscountStateService } from './promotions/stores/discount-state.service';
import { providerTable } from './provider-table';
import { SingleStayStateService } from './stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from './stays/stores/zib-pass-stay-state.service';
import { fakeProviders } from './stub-backend/fake-providers';
import { ZibPassStateService } from './subscription/stores/zib-pass-state.service';

const stores = [
  ConnectivityState,
  DiscountStateService,
  SessionService,
  SingleStayStateService,
  ZibPassStateService,
  ZibPassStayStateService,
];
const tokensOf = (rows: typeof providerTable): ProviderToken<unknown>[] =>
  rows.map((row) => (row as { provide: ProviderToken<unknown> }).provide);

// These classes need one another while they run. One that asked for its part of the ring when it is built would stop
// the app's start, but only in some orders: here each has its turn to be the first.
it.each([
  ['the backend', providerTable],
  ['the stubs', [...providerTable, ...fakeProviders]],
])('with %s, any part of the app can be asked for first', (_mode, table) => {
  for (const token of [...stores, ...tokensOf(table), ...tokensOf(ports)]) {
    TestBed.resetTestingModule().configureTestingModule({ providers: [...table, ...ports] });
    expect(() => TestBed.inject(token), String(token)).not.toThrow();
  }
});
