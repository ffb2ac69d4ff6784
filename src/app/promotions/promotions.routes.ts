/*
 * Declares the routes for notifications, coupons, campaigns, partnerships and referrals. Every
 * entry is built by pageToCome from a path in RouteNames and a Portuguese text, so a renamed path
 * is changed in RouteNames and not here.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

/**
 * Angular takes the first route that matches, so order matters as soon as one path can match
 * another's URL. The texts are not unique: 'KMV' and 'Indique e ganhe' each appear twice, so tell
 * entries apart by route name.
 */
export const promotionsRoutes: Routes = [
  pageToCome(RouteNames.notification, 'Notificações'),
  pageToCome(RouteNames.news, 'Novidades'),
  pageToCome(RouteNames.coupon, 'Cupons'),
  pageToCome(RouteNames.couponSuccess, 'Cupom adicionado'),
  pageToCome(RouteNames.emotional, 'Parabéns'),
  pageToCome(RouteNames.kmv.page, 'KMV'),
  pageToCome(RouteNames.kmv.activate, 'Ativar KMV'),
  pageToCome(RouteNames.kmv.welcome, 'KMV'),
  pageToCome(RouteNames.kmv.partnership, 'Parceria KMV'),
  pageToCome(RouteNames.kmv.kmvSuccess, 'Parceria ativada'),
  pageToCome(RouteNames.manageNotifications, 'Gerenciar notificações'),
  pageToCome(RouteNames.dynamicCampaignPage.page, 'Campanha'),
  pageToCome(RouteNames.dynamicCampaignPage.success, 'Campanha ativada'),
  pageToCome(RouteNames.partnershipPage.partnershipOfferList, 'Parceiros'),
  pageToCome(RouteNames.partnershipPage.loadingScreen, 'Carregando benefícios'),
  pageToCome(RouteNames.partnershipPage.benefitsSpecificPartner, 'Benefícios do parceiro'),
  pageToCome(RouteNames.partnershipPage.zibMovingDetails, 'Detalhes do zibMoving'),
  pageToCome(RouteNames.genericSuccessPage, 'Tudo certo'),
  pageToCome(RouteNames.mgm.launchScreen, 'Indique e ganhe'),
  pageToCome(RouteNames.mgm.terms, 'Regras da indicação'),
  pageToCome(RouteNames.mgm.main, 'Indique e ganhe'),
  pageToCome(RouteNames.mgm.howItWorks, 'Como funciona a indicação'),
];
