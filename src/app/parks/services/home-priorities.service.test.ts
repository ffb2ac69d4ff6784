/*
 * Plays visits to the home page against HomePrioritiesService and checks what opens by itself.
 * Storage, session and the feature flag carry the state, while the coachmarks, the savings banner
 * and the debts lookup are mocked. shownBy() turns a visit into a list of names, so a test
 * prepares what the driver has seen and compares. Visits within one test build on each other
 * through the storage.
 */
import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { User } from '../../accounts/records/user';
import { Right } from '../../core/either/either';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { WalletSignalsStateService } from '../../payments/stores/wallet-signals-state.service';
import { FakeRemoteConfig } from '../../stub-backend/core/fake-remote-config';
import { CoachmarkService } from '../../ui/coachmark/coachmark.service';
import { DialogService } from '../../ui/dialog/dialog.service';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';
import { VehicleDebtsRepository } from '../../vehicle-debts/repositories/vehicle-debts.repository';
import { HomePrioritiesService } from './home-priorities.service';

describe('What the home page shows by itself', () => {
  const openCoachmark = vi.fn();
  const setInput = vi.fn();
  let storage: StorageRepository;
  let dialog: DialogService;
  // The service is created at the first visit and not in beforeEach, because it reads the debts
  // flag once, on creation; until then a test can still change the flag.
  const visit = (): Promise<void> => TestBed.inject(HomePrioritiesService).goToNext();

  /** What was opened by one visit. */
  async function shownBy(visits: () => Promise<void>): Promise<string[]> {
    openCoachmark.mockClear();
    setInput.mockClear();
    dialog.close();
    await visits();
    return [
      ...openCoachmark.mock.calls.map(([{ storageKey }]) => storageKey),
      ...(dialog.isOpen() ? ['invitation'] : []),
      ...(setInput.mock.calls.length ? ['debts'] : []),
    ];
  }

  beforeEach(() => {
    vi.spyOn(TestBed.inject(Router), 'url', 'get').mockReturnValue('/home-main');
    storage = TestBed.inject(StorageRepository);
    dialog = TestBed.inject(DialogService);
    vi.spyOn(TestBed.inject(CoachmarkService), 'openCoachmark').mockImplementation(openCoachmark);
    vi.spyOn(TestBed.inject(WalletSignalsStateService), 'verifyOpenEconomyBanner').mockResolvedValue(false);
    // The debts sheet is never really built: a call of setInput on this fake is the sign that it
    // was created.
    const vcr = { createComponent: () => ({ setInput }) };
    TestBed.inject(ViewContainerHolder).vcr = vcr as unknown as ViewContainerHolder['vcr'];
    const debts = [{ id: '1', plate: 'ABC1D23', brandModel: 'Fiat Palio', total: 2550 }];
    vi.spyOn(TestBed.inject(VehicleDebtsRepository), 'getVehicleDebtsTotalValue').mockResolvedValue(
      Right(debts),
    );
    TestBed.inject(SessionService).set('currentUser', new User({ id: '7' }));
  });

  const hasSeen = (...keys: string[]): Promise<void> =>
    storage.setStorage('coachmarkControl', Object.fromEntries(keys.map((key) => [key, true])));

  it('is one thing per visit, the hints first and by plan', async () => {
    expect(await shownBy(visit)).toEqual(['coachmarkHomeSerachParking']);

    await hasSeen('coachmarkHomeSerachParking', 'coachmarkHomeStayZibmoving');
    await storage.setStorage('isZibPassUser', true);
    expect(await shownBy(visit)).toEqual(['coachmarkHomeStayZibpass']);

    await storage.setStorage('isZibPassUser', false);
    expect(await shownBy(visit)).toEqual(['invitation']);
    expect(await shownBy(visit)).toEqual(['debts']);
    // The visit before left the counter at 1, and 1 % 5 isn't 0, so nothing remains to be shown.
    expect(await shownBy(visit)).toEqual([]);
  });

  it('goes from the closed search hint on to the one about stays', async () => {
    // subscribe is the promise's own resolve, so closed yields the callback that the service
    // registered; calling it plays the closing of the hint.
    const closed = new Promise<() => void>((resolve) =>
      openCoachmark.mockResolvedValueOnce({ emitClose: { subscribe: resolve } }),
    );
    await visit();
    (await closed)();
    // The callback gives no promise back, so the second hint has to be waited for.
    await vi.waitFor(() =>
      expect(openCoachmark.mock.lastCall?.[0].storageKey).toBe('coachmarkHomeStayZibmoving'),
    );
    // The stay hint is marked by its action, which doesn't happen here, so just the search hint is
    // recorded.
    expect((await storage.getStorage('coachmarkControl')).extract()).toEqual({
      coachmarkHomeSerachParking: true,
    });
  });

  it('tells of debts at every fifth visit', async () => {
    await hasSeen('coachmarkHomeSerachParking', 'coachmarkHomeStayZibmoving');
    await storage.setStorage('notShowPopUpIndication', true);

    const visitsWithDebts: number[] = [];
    for (let number = 1; number <= 11; number++) {
      if ((await shownBy(visit)).length) visitsWithDebts.push(number);
    }
    // Visits 1, 6 and 11 find the counter at 0, 5 and 10, the multiples of five.
    expect(visitsWithDebts).toEqual([1, 6, 11]);
  });

  it('is nothing over the page that the driver opened while the debts were looked up', async () => {
    await hasSeen('coachmarkHomeSerachParking', 'coachmarkHomeStayZibmoving');
    await storage.setStorage('notShowPopUpIndication', true);
    vi.spyOn(TestBed.inject(VehicleDebtsRepository), 'getVehicleDebtsTotalValue').mockImplementation(
      async () => {
        // The route changes during the lookup, after the check ahead of the queue entry has
        // passed, so this case depends on the second check inside debts().
        vi.spyOn(TestBed.inject(Router), 'url', 'get').mockReturnValue('/parking-list');
        return Right([{ id: '1', plate: 'ABC1D23', brandModel: 'Fiat Palio', total: 2550 }]);
      },
    );
    expect(await shownBy(visit)).toEqual([]);
  });

  it.each([
    { who: 'nobody signed in', user: undefined, isOn: true },
    { who: 'drivers while the debts are switched off', user: new User({ id: '7' }), isOn: false },
  ])('spares $who', async ({ user, isOn }) => {
    TestBed.inject(FakeRemoteConfig).values.set('featureVehicleDebtsEnabled', String(isOn));
    TestBed.inject(SessionService).set('currentUser', user);
    await hasSeen('coachmarkHomeSerachParking', 'coachmarkHomeStayZibmoving');
    // A signed-in driver would get the invitation otherwise; without a user it is skipped although
    // the key isn't set.
    if (user) await storage.setStorage('notShowPopUpIndication', true);

    expect(await shownBy(visit)).toEqual([]);
    // Left means that the counter was not written: such visits don't count towards the next sheet.
    const counter = await storage.getStorage('counterToShowVehicleDebtsModalOnTheHome');
    expect(counter.isLeft()).toBe(true);
  });
});
