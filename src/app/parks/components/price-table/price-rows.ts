import { Signal, effect, inject, linkedSignal } from '@angular/core';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { PriceListEntry } from '../../records/price-list';
import { PriceListService } from '../../services/price-list.service';

interface PriceInputs {
  readonly parkId: Signal<string>;
  readonly enableOfflineFallback: Signal<boolean>;
}

interface PriceRowsOptions {
  /** What becomes of the rows when a later answer has none. */
  readonly whenEmpty: 'clear' | 'keep';
  /** A further reason to load them anew. */
  readonly reloadOn?: Signal<unknown>;
}

/** The rows of a park's prices, loaded anew when an input changes. To be called while a component is created. */
export function priceRows(
  { parkId, enableOfflineFallback }: PriceInputs,
  { whenEmpty, reloadOn }: PriceRowsOptions,
): Signal<readonly PriceListEntry[]> {
  const connectivity = inject(ConnectivityState);
  const prices = inject(PriceListService);
  const rows = linkedSignal<string, readonly PriceListEntry[]>({ source: parkId, computation: () => [] });

  effect((onCleanup) => {
    let isOutdated = false;
    onCleanup(() => (isOutdated = true));
    const options = { enableOfflineFallback: enableOfflineFallback() };
    if (options.enableOfflineFallback) connectivity.isConnected();
    reloadOn?.();

    void prices.getPriceList(parkId(), options).then((loaded) => {
      if (!isOutdated && (loaded.length || whenEmpty === 'clear')) rows.set(loaded);
    });
  });
  return rows.asReadonly();
}
