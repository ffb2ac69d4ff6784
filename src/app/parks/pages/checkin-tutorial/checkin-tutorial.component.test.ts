/*
 * Runs the tutorial's first button through a table of drivers and compares the places each is led
 * to with an expected list. Both navigation methods and the route opener write to one recorder, so
 * a single array shows the destinations and their order. Guests also pass through a stubbed
 * invitation whose answer comes from the table row.
 */
import { TestBed } from '@angular/core/testing';
import { Capacitor } from '@capacitor/core';
import { NavController } from '@ionic/angular/nav-controller';
import { aPark } from '../../../../testing/parks';
import { SessionService } from '../../../core/session/session.service';
import { stubUser } from '../../../stub-backend/accounts/stub-account';
import { ModalController } from '../../../ui/modal/modal-controller';
import { ParkingDetailsService } from '../../services/parking-details.service';
import { RouteToPlaceService } from '../../services/route-to-place.service';
import { CheckinTutorialComponent } from './checkin-tutorial.component';

describe('The tutorial leads on', () => {
  afterEach(() => vi.restoreAllMocks());

  it.each([
    { who: 'a signed-in driver to the park', isSignedIn: true, ways: ['navigation app'] },
    {
      who: 'one with Android home first',
      isSignedIn: true,
      platform: 'android',
      ways: ['home-main', 'navigation app'],
    },
    { who: 'who wants to sign up to the form', answer: { action: 'signup' }, ways: ['auth-sign-up'] },
    { who: 'who only wants the route to the park', answer: { action: 'goToPark' }, ways: ['navigation app'] },
    { who: 'who closes the invitation nowhere', ways: [] },
  ])('$who', async ({ isSignedIn, platform = 'ios', answer, ways }) => {
    const taken: string[] = [];
    // push returns the new length, so this resolves to true, as a successful navigation does.
    const go = async (way: unknown): Promise<boolean> => taken.push(String(way)) > 0;
    vi.spyOn(Capacitor, 'getPlatform').mockReturnValue(platform);
    vi.spyOn(TestBed.inject(NavController), 'navigateForward').mockImplementation(go);
    vi.spyOn(TestBed.inject(NavController), 'navigateRoot').mockImplementation(go);
    vi.spyOn(TestBed.inject(RouteToPlaceService), 'open').mockImplementation(
      async () => void (await go('navigation app')),
    );
    const invitation = { present: vi.fn(), onDidDismiss: vi.fn().mockResolvedValue({ data: answer }) };
    vi.spyOn(TestBed.inject(ModalController), 'create').mockResolvedValue(invitation as never);
    if (isSignedIn) TestBed.inject(SessionService).set('currentUser', stubUser('motorista@vantro.example'));
    // Has to come before createComponent: the page reads the park once, while it is being
    // constructed.
    TestBed.inject(ParkingDetailsService).park = aPark();

    const page = TestBed.createComponent(CheckinTutorialComponent);
    await page.whenStable();
    page.nativeElement.querySelector('ion-button').click();
    // The row that leads nowhere expects [], which holds from the start. Waiting for the
    // invitation first keeps that row from passing before the page has asked anything.
    if (!isSignedIn) await vi.waitFor(() => expect(invitation.onDidDismiss).toHaveBeenCalled());
    await vi.waitFor(() => expect(taken).toEqual(ways));
  });
});
