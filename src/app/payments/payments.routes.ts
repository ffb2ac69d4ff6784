/*
 * Lists the routes for the card, pending payment and Pix pages, each built by pageToCome from a
 * route name and a Portuguese text.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * The router takes the first route that matches, so order counts if two paths can match the same
 * address. Every name but 'wallet-select-card' comes from RouteNames.
 */
export const paymentsRoutes: Routes = [
  pageToCome(RouteNames.wallet.cards.selectCardType, 'Tipo de cartão'),
  pageToCome(RouteNames.wallet.cards.add, 'Adicionar cartão'),
  pageToCome(RouteNames.wallet.cards.addFuelCard, 'Adicionar cartão combustível'),
  pageToCome(RouteNames.wallet.cards.success, 'Cartão adicionado'),
  pageToCome(RouteNames.wallet.cards.successFuelCardAdd, 'Cartão adicionado'),
  pageToCome(RouteNames.wallet.cards.list, 'Meus cartões'),
  pageToCome(RouteNames.wallet.cards.required, 'Cartão necessário'),
  pageToCome('wallet-select-card', 'Escolher cartão'),
  pageToCome(RouteNames.pendings.pendingPayments, 'Pagamentos pendentes'),
  pageToCome(RouteNames.pendings.pendingPaymentSuccess, 'Pagamento regularizado'),
  pageToCome(RouteNames.pendings.regularizePending, 'Regularizar pendências'),
  pageToCome(RouteNames.pix.paymentPerPix, 'Pagar com Pix'),
];
