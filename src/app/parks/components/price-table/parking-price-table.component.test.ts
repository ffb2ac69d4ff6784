/*
 * Runs both forms of the price table against a mocked repository, and reads the rendered cells.
 * `show` creates a table and `change` sets its inputs; both end in `settle`, which waits until the
 * loaded prices are drawn. The tests share `answers` and `isConnected`, which stand for the server
 * and the network.
 */
import { signal } from '@angular/core';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Either, Left, Right } from '../../../core/either/either';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { sleep } from '../../../core/time/sleep';
import { PriceList } from '../../records/price-list';
import { PriceListFailure } from '../../records/price-list.failure';
import { ParkingRepository } from '../../repositories/parking.repository';
import { OfflinePriceLists } from '../../stores/offline-price-lists';
import { LegacyParkingPriceTableComponent } from './legacy-parking-price-table.component';
import { ParkingPriceTableComponent } from './parking-price-table.component';

type Tables = ParkingPriceTableComponent | LegacyParkingPriceTableComponent;

/**
 * Each number becomes one discount with that final price. With none the list is empty, which makes
 * the tables fall back to the full 2000 cents.
 */
const priceList = (description: string, discounts: readonly number[] = []): PriceList => ({
  id: description,
  priceList: [
    {
      description,
      valueInCents: 2000,
      discount: discounts.map((finalValueInCents) => ({
        description: '',
        discountAmountInCents: 0,
        finalValueInCents,
      })),
    },
  ],
});

describe('The table of a park’s prices', () => {
  const isConnected = signal(true);
  // Keyed by park id. A park without an entry gets a failure from the mock below.
  let answers: Record<string, Either<PriceListFailure, PriceList[]> | Promise<Either<never, PriceList[]>>>;
  let table: ComponentFixture<Tables>;

  const show = async (component: new () => Tables, inputs: Record<string, unknown>): Promise<void> => {
    // Must be set before `change`, which writes the inputs to it.
    table = TestBed.createComponent<Tables>(component);
    await change(inputs);
  };
  const change = async (inputs: Record<string, unknown>): Promise<void> => {
    for (const [name, value] of Object.entries(inputs)) table.componentRef.setInput(name, value);
    await settle();
  };
  // The first wait lets the effect start loading, the pause lets the promises resolve, and the
  // second wait draws the new rows.
  const settle = async (): Promise<void> => {
    await table.whenStable();
    await sleep(0); // the prices arrive
    await table.whenStable();
  };
  // Currency formatting may put a non-breaking space after "R$"; turning all white space into
  // plain spaces lets the tests compare with ordinary text.
  const cells = (): string[] =>
    [...(table.nativeElement as HTMLElement).querySelectorAll('tbody th, tbody td')].map((cell) =>
      (cell.textContent ?? '').replace(/\s/g, ' '),
    );

  beforeEach(() => {
    // The signal outlives a test, and one of them leaves it changed on the way.
    isConnected.set(true);
    // Has to come before the first `inject`, after which the providers can't be changed.
    TestBed.configureTestingModule({
      providers: [{ provide: ConnectivityState, useValue: { isConnected } }],
    });
    vi.spyOn(TestBed.inject(ParkingRepository), 'getPriceLists').mockImplementation(
      async (parkId) => answers[parkId] ?? Left(PriceListFailure.failToCommunicateWithTheServer()),
    );
  });

  // The last column is what a final price of 0 becomes: the newer form shows it as free, the older
  // one falls back to the full price.
  it.each([
    ['newer', ParkingPriceTableComponent, '30% de desconto Vantro', 'R$ 0,00'],
    ['older', LegacyParkingPriceTableComponent, 'Com 30% de desconto Vantro', 'R$ 20,00'],
  ])('tells the discount in its %s form', async (_, component, header, whenFree) => {
    answers = { some: Right([priceList('1 hora', [1400])]), none: Right([priceList('1 hora')]) };
    await show(component, { parkId: 'some', discountPercentage: 30 });
    expect((table.nativeElement as HTMLElement).textContent).toContain(header);
    expect(cells()).toEqual(['1 hora', 'R$ 20,00', 'R$ 14,00']);

    await change({ parkId: 'none' });
    expect(cells()).toEqual(['1 hora', 'R$ 20,00', 'R$ 20,00']);

    // A plain variable is enough, as the mock reads it at each call; the new park id is what
    // causes the load.
    answers = { free: Right([priceList('1 hora', [0])]) };
    await change({ parkId: 'free' });
    expect(cells()).toEqual(['1 hora', 'R$ 20,00', whenFree]);
  });

  it.each([
    ['newer', ParkingPriceTableComponent],
    ['older', LegacyParkingPriceTableComponent],
  ])('never shows the prices of the park before in its %s form', async (_, component) => {
    // The promise's executor runs at once, so from the next line on this holds the resolver. The
    // empty function only gives it a first value.
    let answerLate: (lists: Either<never, PriceList[]>) => void = () => undefined;
    answers = { slow: new Promise((resolve) => (answerLate = resolve)), fast: Right([priceList('fast')]) };
    await show(component, { parkId: 'slow' });
    await change({ parkId: 'fast' });
    // The slow park answers after the fast one is on screen. The effect's cleanup has marked that
    // load outdated, so its rows are dropped.
    answerLate(Right([priceList('slow')]));
    await settle();
    expect(cells()[0]).toBe('fast');

    // The older form keeps rows on an empty answer, but only for the same park: a new id resets
    // them first.
    await change({ parkId: 'unknown' });
    expect(cells()).toEqual([]);
  });

  it('shows what the device keeps of this park, and of no other, without a network', async () => {
    isConnected.set(false);
    await TestBed.inject(OfflinePriceLists).keep('p1', [priceList('kept')]);
    await show(ParkingPriceTableComponent, { parkId: 'p1', enableOfflineFallback: true });
    expect(cells()[0]).toBe('kept');

    await change({ parkId: 'p2' });
    expect(cells()).toEqual([]);

    answers = { p2: Right([priceList('fresh')]) };
    // Reloads without any input changing, because the effect reads the connection while the
    // offline fallback is on. The answer must be in place before.
    isConnected.set(true);
    await settle();
    expect(cells()[0]).toBe('fresh');
  });
});
