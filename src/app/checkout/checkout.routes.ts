/*
 * Lists the addresses of the statement and of the check-out pages, each made by pageToCome from a
 * route name and a Portuguese title. appRoutes spreads the list into its own.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

export const checkoutRoutes: Routes = [
  pageToCome(RouteNames.extract, 'Extrato'),
  pageToCome(RouteNames.staysCommon.successCheckOut, 'Check-out realizado'),
  pageToCome(RouteNames.remoteCheckOut.home, 'Check-out remoto'),
  pageToCome(RouteNames.remoteCheckOut.helpYou, 'Ajuda com o check-out'),
  pageToCome(RouteNames.remoteCheckOut.monitoring, 'Acompanhar check-out'),
  pageToCome(RouteNames.remoteCheckOut.notice, 'Aviso sobre o check-in'),
];
