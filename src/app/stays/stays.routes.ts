/*
 * Builds the route table of the stay screens as one flat list. Each entry is made by pageToCome
 * from a path constant in RouteNames and a Portuguese text, so a path is changed in RouteNames and
 * not here. CheckinService.checkIn navigates with one of the same constants, which keeps the
 * check-in button and its route in step.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * Angular's router takes the first entry that matches, so order counts as soon as two paths
 * overlap. Several entries share a text, such as the three ticket pages; what tells them apart is
 * the path alone.
 */
export const staysRoutes: Routes = [
  pageToCome(RouteNames.qrScan.qrScanVantroPassPage, 'Ler QR code'),
  pageToCome(RouteNames.qrScan.qrScanModalSinglePaymentPage, 'Ler QR code'),
  pageToCome(RouteNames.qrScan.shouldScanBoardFirst, 'Ler a placa'),
  pageToCome(RouteNames.qrScan.wrongTicketScanned, 'Ticket incorreto'),
  pageToCome(RouteNames.singlePayment.digitalTicket.talkToValetParking, 'Fale com o manobrista'),
  pageToCome(RouteNames.singlePayment.digitalTicket.page1, 'Ticket digital'),
  pageToCome(RouteNames.singlePayment.digitalTicket.page2, 'Ticket digital'),
  pageToCome(RouteNames.singlePayment.digitalTicket.page3, 'Ticket digital'),
  pageToCome(RouteNames.zibPass.activeStayDetails, 'Estadia ativa'),
  pageToCome(RouteNames.zibPass.warnAlreadyCheckedIn, 'Check-in já realizado'),
  pageToCome(RouteNames.zibPass.remeberToCheckin, 'Lembrete de check-in'),
  pageToCome(RouteNames.zibPass.digitalTicket.talkToValetParking, 'Fale com o manobrista'),
  pageToCome(RouteNames.zibPass.digitalTicket.page1, 'Ticket digital'),
  pageToCome(RouteNames.zibPass.digitalTicket.page2, 'Ticket digital'),
  pageToCome(RouteNames.zibPass.digitalTicket.page3, 'Ticket digital'),
  pageToCome(RouteNames.staysCommon.successCheckIn, 'Check-in realizado'),
  pageToCome(RouteNames.staysCommon.travelingCheckIn, 'Check-in em viagem'),
  pageToCome(RouteNames.permissions.background, 'Permissão em segundo plano'),
  pageToCome(RouteNames.syncRequest, 'Sincronizar estadia'),
];
