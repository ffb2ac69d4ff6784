/*
 * Lists the subscription pages, each a placeholder with a title, and puts the re-hire check in
 * front of the page about the free promotion. The guard's code is fetched only when that page is
 * opened.
 */
import { CanActivateFn, Routes } from '@angular/router';
import { appInjector } from '../core/injector/app-injector';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * The guard class is imported on demand to keep it out of the code that loads with the routes.
 * After the await there is no injection context any more, so inject() would throw; the instance
 * comes from the app's injector instead. The guard's result, true or a redirect, is passed on
 * unchanged.
 */
const reHireGuard: CanActivateFn = async (route) => {
  const { ZibPassReHireGuard } = await import('./services/zib-pass-re-hire.guard');
  return appInjector.get(ZibPassReHireGuard).canActivate(route);
};

export const subscriptionRoutes: Routes = [
  pageToCome(RouteNames.zibPass.successSigned, 'Assinatura concluída'),
  pageToCome(RouteNames.zibPass.howToUse, 'Como usar o zibPass'),
  pageToCome(RouteNames.zibPass.signUp, 'Assinar o zibPass'),
  pageToCome(RouteNames.zibPass.retryFailedPayment, 'Tentar pagamento novamente'),
  pageToCome(RouteNames.zibPass.unsubscribe, 'Cancelar assinatura'),
  pageToCome(RouteNames.zibPass.central, 'Central da assinatura'),
  pageToCome(RouteNames.zibPass.promotionalScreen.versionOne, 'Promoção'),
  pageToCome(RouteNames.zibPass.promotionalScreen.versionTwo, 'Promoção'),
  pageToCome(RouteNames.zibPass.promotionalScreen.description, 'Sobre a promoção'),
  pageToCome(RouteNames.zibPass.paidSingleTicket, 'Ticket pago'),
  pageToCome(RouteNames.zibPass.activateFreeTrial, 'Ativar período grátis'),
  pageToCome(RouteNames.zibPass.parksZibpassOnMap, 'Garagens zibPass no mapa'),
  { ...pageToCome(RouteNames.zibPass.aboutFreePromotion, 'Sobre a promoção'), canActivate: [reHireGuard] },
  pageToCome(RouteNames.zibPass.successReHire, 'Assinatura reativada'),
  pageToCome(RouteNames.zibPass.firstOverdueAllowance, 'Primeiro excedente'),
  pageToCome(RouteNames.zibPass.details, 'Detalhes do zibPass'),
  pageToCome(RouteNames.zibPass.discountedStay, 'Estadia com desconto'),
];
