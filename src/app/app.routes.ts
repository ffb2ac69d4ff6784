import { Routes } from '@angular/router';
import { accountsRoutes } from './accounts/accounts.routes';
import { checkoutRoutes } from './checkout/checkout.routes';
import { RouteNames } from './core/routes/route-names';
import { diagnosticsRoutes } from './diagnostics/diagnostics.routes';
import { entryRoutes } from './entry/entry.routes';
import { helpRoutes } from './help/help.routes';
import { insuranceRoutes } from './insurance/insurance.routes';
import { parksRoutes } from './parks/parks.routes';
import { payPerStayRoutes } from './pay-per-stay/pay-per-stay.routes';
import { paymentsRoutes } from './payments/payments.routes';
import { promotionsRoutes } from './promotions/promotions.routes';
import { staysRoutes } from './stays/stays.routes';
import { subscriptionRoutes } from './subscription/subscription.routes';
import { kitRoutes } from './ui/kit/kit.routes';
import { vehicleDebtsRoutes } from './vehicle-debts/vehicle-debts.routes';

/** Every address of the app; one that no page answers opens the splash page, which leads on. */
export const appRoutes: Routes = [
  { path: '', pathMatch: 'full', redirectTo: RouteNames.splashScreen },
  ...accountsRoutes,
  ...checkoutRoutes,
  ...diagnosticsRoutes,
  ...entryRoutes,
  ...helpRoutes,
  ...insuranceRoutes,
  ...kitRoutes,
  ...parksRoutes,
  ...payPerStayRoutes,
  ...paymentsRoutes,
  ...promotionsRoutes,
  ...staysRoutes,
  ...subscriptionRoutes,
  ...vehicleDebtsRoutes,
  { path: '**', redirectTo: RouteNames.splashScreen },
];
