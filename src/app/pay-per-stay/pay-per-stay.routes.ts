/*
 * Declares the routes of the pay-per-stay pages, built by `pageToCome` from a path constant and a
 * Portuguese title. The paths come from `RouteNames.singlePayment`, so a path is changed there and
 * not here.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * Angular takes the first route that matches, so order matters if two paths can fit one address.
 */
export const payPerStayRoutes: Routes = [
  pageToCome(RouteNames.singlePayment.about, 'Como usar o zibMoving'),
  pageToCome(RouteNames.singlePayment.activeStayDetails, 'Estadia ativa'),
  pageToCome(RouteNames.singlePayment.modals.checkinConfirm, 'Confirmar check-in'),
  pageToCome(RouteNames.singlePayment.modals.showVantroPassAd, 'Conheça o zibPass'),
  pageToCome(RouteNames.singlePayment.modals.remeberToSignUp, 'Crie sua conta'),
  pageToCome(RouteNames.singlePayment.singleTicket.selectInsertTicket, 'Pagar ticket'),
  pageToCome(RouteNames.singlePayment.singleTicket.activeStaysDetails, 'Estadia do ticket'),
  pageToCome(RouteNames.singlePayment.singleTicket.enterTicket, 'Digitar ticket'),
  pageToCome(RouteNames.singlePayment.singleTicket.modalAlertCheckin, 'Aviso de check-in'),
];
