/*
 * Lists the pages of the insurance flow as routes, each made by pageToCome from a path name and a
 * Portuguese title. The home page opens selectVehicle through the same RouteNames entry, so a path
 * changed there changes for the link and the route together.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * The router takes the first route that matches, which makes the order count if one path could
 * also match another's. Titles don't identify a page: emotionalFinish and hiredInsurance are both
 * 'Seguro contratado'.
 */
export const insuranceRoutes: Routes = [
  pageToCome(RouteNames.insurance.page, 'Seguro auto'),
  pageToCome(RouteNames.insurance.loading, 'Cotando seguro'),
  pageToCome(RouteNames.insurance.paymentSummary, 'Resumo do pagamento'),
  pageToCome(RouteNames.insurance.emotionalFinish, 'Seguro contratado'),
  pageToCome(RouteNames.insurance.selectVehicle, 'Escolher veículo'),
  pageToCome(RouteNames.insurance.valueEdit, 'Editar valores'),
  pageToCome(RouteNames.insurance.selectInspection, 'Escolher vistoria'),
  pageToCome(RouteNames.insurance.emotionalLoading, 'Preparando sua cotação'),
  pageToCome(RouteNames.insurance.quotationDetails, 'Detalhes da cotação'),
  pageToCome(RouteNames.insurance.successInspection, 'Vistoria agendada'),
  pageToCome(RouteNames.insurance.scheduleInspection, 'Agendar vistoria'),
  pageToCome(RouteNames.insurance.changeAddress, 'Alterar endereço'),
  pageToCome(RouteNames.insurance.selectLocation, 'Escolher local'),
  pageToCome(RouteNames.insurance.hiredInsurance, 'Seguro contratado'),
  pageToCome(RouteNames.insurance.coverageDetailsPage, 'Detalhes da cobertura'),
  pageToCome(RouteNames.insurance.selectInstallment, 'Escolher parcelas'),
  pageToCome(RouteNames.insurance.AddCreditCard, 'Adicionar cartão'),
  pageToCome(RouteNames.insurance.dataConfirmation, 'Confirmar dados'),
  pageToCome(RouteNames.insurance.confirmationCode, 'Código de confirmação'),
];
