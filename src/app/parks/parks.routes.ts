/*
 * Maps each path of the parks area to its screen, with the path strings held in RouteNames rather
 * than written here. Finished pages load when first visited; the rest come from pageToCome, which
 * is given a path and a Portuguese title. The router takes the first entry that matches, so order
 * matters once two paths can match one address.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

export const parksRoutes: Routes = [
  {
    path: RouteNames.home.main,
    // The dynamic import keeps the page's code out of the bundle that holds this table; importing
    // the class at the top would pull it in.
    loadComponent: () => import('./pages/home-main/home-main.page').then((page) => page.HomeMainPage),
  },
  {
    path: RouteNames.home.checkinTutorial,
    loadComponent: () =>
      import('./pages/checkin-tutorial/checkin-tutorial.component').then(
        (page) => page.CheckinTutorialComponent,
      ),
  },
  pageToCome(RouteNames.home.favLatest, 'Favoritos e recentes'),
  pageToCome(RouteNames.home.parkingList, 'Garagens'),
  {
    path: RouteNames.places.details,
    loadComponent: () =>
      import('./pages/place-details/place-details.page').then((page) => page.PlaceDetailsPage),
  },
  pageToCome(RouteNames.home.parkingNotPartner, 'Garagem não parceira'),
  pageToCome(RouteNames.parkIndication.page, 'Indicar garagem'),
  pageToCome(RouteNames.parkIndication.success, 'Garagem indicada'),
  pageToCome(RouteNames.reportParking.reportIncorrectData, 'Informar dados incorretos'),
  pageToCome(RouteNames.reportParking.selectStay, 'Escolher estadia'),
  pageToCome(RouteNames.reportParking.searchParkToReport, 'Buscar garagem'),
  {
    path: RouteNames.parkingList,
    loadComponent: () =>
      import('./pages/parking-list/parking-list.page').then((page) => page.ParkingListPage),
  },
  {
    path: RouteNames.parkingNearMe,
    loadComponent: () =>
      import('./pages/parking-near-me/parking-near-me.page').then((page) => page.ParkingNearMePage),
  },
];
