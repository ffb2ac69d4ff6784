/*
 * Lists the help pages as routes, each built by pageToCome from a path name and a Portuguese
 * title. The questions page and its category page share one title, so only the path tells them
 * apart.
 */
import { Routes } from '@angular/router';
import { pageToCome } from '../core/routes/page-to-come';
import { RouteNames } from '../core/routes/route-names';

export const helpRoutes: Routes = [
  pageToCome(RouteNames.help.success, 'Mensagem enviada'),
  pageToCome(RouteNames.help.home, 'Ajuda'),
  pageToCome(RouteNames.help.serviceHistory, 'Histórico de atendimento'),
  pageToCome(RouteNames.help.helpRequest, 'Pedir ajuda'),
  pageToCome(RouteNames.help.frequentlyAsked, 'Perguntas frequentes'),
  pageToCome(RouteNames.help.categoryDetails, 'Perguntas frequentes'),
  pageToCome(RouteNames.help.helpChatLog, 'Conversas com o suporte'),
];
