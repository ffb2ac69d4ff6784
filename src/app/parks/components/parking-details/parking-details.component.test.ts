/*
 * Exercises the park's sheet from the outside: which distance it shows, where its route button
 * leads, and what happens when the park is closed. Parks and positions come from test helpers that
 * place a point a given number of metres to the north. Tests that expect the closed notice create
 * a host first, since the notice is rendered into the host's container.
 */
import { Component, ViewContainerRef, inject } from '@angular/core';
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { stubUser } from '../../../stub-backend/accounts/stub-account';
import { aPark, metresNorth } from '../../../../testing/parks';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';
import { Park } from '../../records/park';
import { ParkingDetailsService } from '../../services/parking-details.service';
import { RouteToPlaceService } from '../../services/route-to-place.service';
import { ParkingDetailsComponent } from './parking-details.component';

@Component({ template: '' })
class Host {
  /**
   * Registers its own view container as the place where overlays are put.
   */
  constructor() {
    inject(ViewContainerHolder).vcr = inject(ViewContainerRef);
  }
}

const closedPark = aPark();
/**
 * The same park but for its opening state, so a difference in behaviour can come only from that.
 */
const openPark = new Park({ ...closedPark, isOpen: true });

describe('The sheet of a park', () => {
  async function open(inputs: Record<string, unknown>): Promise<ComponentFixture<ParkingDetailsComponent>> {
    const sheet = TestBed.createComponent(ParkingDetailsComponent);
    Object.entries(inputs).forEach(([name, value]) => sheet.componentRef.setInput(name, value));
    await sheet.whenStable();
    return sheet;
  }

  // Searches the whole document, since the notice lies outside the sheet's own element. While the
  // button isn't there yet the click throws, and waitFor tries again; this covers the notice's
  // lazy import.
  const tap = (caption: string): Promise<void> =>
    vi.waitFor(() => {
      const captions = [...document.querySelectorAll<HTMLElement>('ion-button, app-button')];
      captions.find(({ textContent }) => textContent.trim() === caption)!.click();
    });

  // Removes what a test left in the container, so that the next search of the document can't find
  // it.
  afterEach(() => TestBed.inject(ViewContainerHolder).vcr?.clear());

  const searchedData = { position: metresNorth(250) };
  const measuredPark = new Park({ ...openPark, distanceInMeters: 120 });

  // The cases follow the order of precedence: the park's own 120 metres win over the 250 from the
  // search, and the last known position counts only without both. With none of them, no distance
  // is shown.
  it.each([
    { from: 'the park itself', inputs: { park: measuredPark, searchedData }, distance: '120 metros' },
    { from: 'the searched place', inputs: { park: openPark, searchedData }, distance: '250 metros' },
    { from: 'where the user last was', inputs: { park: openPark }, last: 40, distance: '40 metros' },
    { from: 'far away', inputs: { park: openPark }, last: 12_340, distance: '12.3 km' },
    { from: 'nowhere', inputs: { park: openPark }, distance: undefined },
  ])('tells the distance from $from', async ({ inputs, last, distance }) => {
    // Stored before the sheet is created, because the sheet looks for the position only once, when
    // it starts.
    if (last) await TestBed.inject(StorageRepository).setStorage('lastKnownUserPosition', metresNorth(last));
    const sheet = await open(inputs);
    await vi.waitFor(() =>
      expect(sheet.nativeElement.querySelector('.address strong')?.textContent.trim()).toBe(distance),
    );
  });

  describe('leads to the park', () => {
    it('by the tutorial when the driver is signed in', async () => {
      const navigate = vi.spyOn(TestBed.inject(NavController), 'navigateForward').mockResolvedValue(true);
      // A signed-in user is what makes the sheet choose the tutorial over the route.
      TestBed.inject(SessionService).set('currentUser', stubUser('motorista@vantro.example'));
      await open({ park: openPark });

      await tap('Traçar rota para o estacionamento');
      expect(navigate).toHaveBeenCalledWith('checkin-tutorial');
      // The tutorial gets the park through the service, as the very same object.
      expect(TestBed.inject(ParkingDetailsService).park).toBe(openPark);
    });

    it('when it is closed only once the driver insists', async () => {
      const route = vi.spyOn(TestBed.inject(RouteToPlaceService), 'open').mockResolvedValue();
      TestBed.createComponent(Host);
      await open({ park: closedPark });

      await tap('Traçar rota para o estacionamento');
      // The first tap on a closed park brings up only the notice.
      expect(route).not.toHaveBeenCalled();
      await tap('Traçar rota para garagem fechada');
      expect(route).toHaveBeenCalledWith(
        { address: 'Rua das Flores, 10', latitude: -23.5, longitude: -46.6, parkId: 'p1' },
        expect.anything(),
      );
    });
  });

  it('of a closed park offers the open one near it', async () => {
    TestBed.createComponent(Host);
    // The fraction shows the rounding: 850.2 metres are rounded up to 851.
    const alternative = new Park({ ...openPark, position: metresNorth(850.2) });
    const sheet = await open({ park: closedPark, parksAround: [alternative] });
    const change = vi.fn();
    sheet.componentInstance.emitChangePark.subscribe(change);

    // Tapped twice to show that a second tap neither stacks another notice nor reports the choice
    // twice.
    await tap('Traçar rota para o estacionamento');
    await tap('Traçar rota para o estacionamento');
    await vi.waitFor(() =>
      expect(document.querySelector('app-closed')?.textContent).toContain('aberto a 851 m'),
    );
    expect(document.querySelectorAll('app-closed')).toHaveLength(1);
    await tap('Mostrar a garagem alternativa aberta');
    expect(change).toHaveBeenCalledOnce();
  });
});
