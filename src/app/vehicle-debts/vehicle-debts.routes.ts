/*
 * Lists the routes of the vehicle debts area, each made by pageToCome from a path in RouteNames
 * and a Portuguese title. A new screen needs its name in RouteNames first.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

export const vehicleDebtsRoutes: Routes = [
  pageToCome(RouteNames.vehicleDebts.page, 'Débitos do veículo'),
  pageToCome(RouteNames.vehicleDebts.debtsList, 'Lista de débitos'),
  pageToCome(RouteNames.vehicleDebts.paymentHistory, 'Histórico de pagamentos'),
  pageToCome(RouteNames.vehicleDebts.debtsPaymentSuccess, 'Débitos pagos'),
  pageToCome(RouteNames.vehicleDebts.downloadCrlv, 'Baixar CRLV'),
  pageToCome(RouteNames.vehicleDebts.failedCrlv, 'CRLV indisponível'),
];
