/*
 * Builds the tab configuration for the home page's footer. The injected services are captured in
 * the handlers, so a later tap needs no injection context of its own.
 */
import { inject } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { RouteNames } from '../../../core/routes/route-names';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { HomeNavigationService } from '../../services/home-navigation.service';

/** The tabs at the foot of the home page, whatever it shows. To be called while a component is created. */
export function homeFooter(): DsPageFooter {
  const analytics = inject(AnalyticsRepository);
  const navigation = inject(HomeNavigationService);
  return {
    tabs: [
      { name: 'Estacionar', icon: 'carro_coberto', isActive: true },
      {
        name: 'Meu veículo',
        icon: 'carro_escudo',
        isActive: false,
        // The handler starts the navigation and drops its promise, so nothing here waits for the
        // outcome.
        onClick: () => void navigation.openForUser(RouteNames.vehicleDebts.page),
      },
      {
        name: 'Ajuda',
        icon: 'duvidas',
        isActive: false,
        // The event is not awaited, so a slow analytics call can't hold back the way to the help
        // page.
        onClick: () => {
          void analytics.trackEvent('[help]_click_bottom_tab_bar');
          void navigation.openForUser(RouteNames.help.home);
        },
      },
    ],
  };
}
