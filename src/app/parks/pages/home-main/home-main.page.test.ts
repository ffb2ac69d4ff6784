/*
 * Exercises the home page through its Ionic hooks and judges it by what it renders and which
 * services it calls. Stay, receipt and coupon data are put into the real stores and storage, and
 * then the page is entered again to pick them up. The hooks start asynchronous work without
 * returning it, so many checks poll with vi.waitFor.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { Just } from '../../../core/either/maybe';
import { IdentityUser } from '../../../core/identity/identity-user';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { CouponGroup } from '../../../promotions/records/coupon';
import { DiscountStateService } from '../../../promotions/stores/discount-state.service';
import { SingleActiveStay } from '../../../stays/records/single-active-stay';
import { SingleStayStateService } from '../../../stays/stores/single-stay-state.service';
import { OpenOverlays } from '../../../ui/overlay/open-overlays';
import { HomePrioritiesService } from '../../services/home-priorities.service';
import { ParkingNearMeService } from '../../services/parking-near-me.service';
import { SingleStayTravelingStateService } from '../../stores/single-stay-traveling-state.service';
import { HomeMainPage } from './home-main.page';

describe('HomeMainPage', () => {
  let fixture: ComponentFixture<HomeMainPage>;
  let storage: StorageRepository;
  const shows = (selector: string): boolean => fixture.nativeElement.querySelector(selector) !== null;

  // No router outlet drives the page here, so the two hooks are called by hand, in the order in
  // which Ionic fires them.
  async function enter(): Promise<void> {
    fixture.componentInstance.ionViewWillEnter();
    fixture.componentInstance.ionViewDidEnter();
    await fixture.whenStable();
  }

  beforeEach(() => {
    storage = TestBed.inject(StorageRepository);
    fixture = TestBed.createComponent(HomeMainPage);
  });
  afterEach(() => fixture.destroy());

  it('follows the running stay, unless its check-out only waits to be sent', async () => {
    await enter();
    expect(shows('app-home-body')).toBe(true);

    const stay = { id: 'stay-7', value: {}, park: { name: 'Garagem' } } as SingleActiveStay;
    TestBed.inject(SingleStayStateService).set('activeStay', Just(stay));
    await fixture.whenStable();
    expect([shows('app-active-stay'), shows('app-home-body')]).toEqual([true, false]);

    // The active stay remains in its store. The stored check-out alone has to bring the home body
    // back on the next entry.
    await storage.setStorage('offlineCheckOutData', {} as never);
    await enter();
    await vi.waitFor(() => expect([shows('app-active-stay'), shows('app-home-body')]).toEqual([false, true]));
  });

  it('offers the last receipt until the next stay begins', async () => {
    await storage.setStorage('lastStayReceiptData', {});
    await enter();
    await vi.waitFor(() => expect(shows('app-section-lead')).toBe(true));

    // The receipt is still in storage, so it is the offline check-in that makes the offer
    // disappear.
    await storage.setStorage('offlineCheckinData', { checkinTimestamp: 1 } as never);
    await enter();
    await vi.waitFor(() => expect(shows('app-section-lead')).toBe(false));
  });

  it('shows nothing by itself over the page or the sheet that the driver has gone on to', async () => {
    const goToNext = vi.spyOn(TestBed.inject(HomePrioritiesService), 'goToNext').mockResolvedValue();
    let found = (): void => undefined;
    // The promise's executor runs at once, so found is already its resolve function before the
    // page is entered. Until the test calls it, the page's initial load stays suspended at this
    // step and no pop-up becomes due.
    vi.spyOn(TestBed.inject(ParkingNearMeService), 'syncNearMeCardsWithCurrentPosition').mockReturnValue(
      new Promise<void>((resolve) => (found = resolve)),
    );
    await enter();
    // Leaving before the load is released makes the pop-up due while the page is off screen.
    fixture.componentInstance.ionViewWillLeave();
    found();
    await fixture.whenStable();
    expect(goToNext).not.toHaveBeenCalled();

    const sheet = document.createElement('section');
    // The pop-up is still due from the first visit. This time the page is on screen and only the
    // open overlay holds it back.
    TestBed.inject(OpenOverlays).add(sheet, sheet);
    await enter();
    expect(goToNext).not.toHaveBeenCalled();

    TestBed.inject(OpenOverlays).remove(sheet);
    // With the overlay gone and the page on screen, the waiting pop-up shows, and just once.
    await enter();
    expect(goToNext).toHaveBeenCalledOnce();
  });

  it('introduces each partner once', async () => {
    TestBed.inject(SessionService).set('firebaseUser', { uid: '7' } as IdentityUser);
    const discounts = TestBed.inject(DiscountStateService);
    // Made to do nothing, so a call from the page cannot alter the two groups set next.
    vi.spyOn(discounts, 'setGroupedCoupons').mockResolvedValue();
    discounts.set('groupedCoupons', [{ partner: 'vantro' }, { partner: 'kmv' }] as CouponGroup[]);
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);
    const loadTraveling = vi.spyOn(TestBed.inject(SingleStayTravelingStateService), 'loadTravelingData');

    fixture.componentInstance.ionViewWillEnter();
    await vi.waitFor(() => expect(navigate).toHaveBeenCalledExactlyOnceWith(['partnership-loading-screen']));
    // Leading to the partner's screen and loading the traveling data exclude each other within one
    // entry.
    expect(loadTraveling).not.toHaveBeenCalled();

    fixture.componentInstance.ionViewWillEnter();
    await vi.waitFor(() => expect(loadTraveling).toHaveBeenCalled());
    // Still one call in total: the second entry took the other branch and loaded the traveling
    // data.
    expect(navigate).toHaveBeenCalledOnce();
  });
});
