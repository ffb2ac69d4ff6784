import { Component, inject, input } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../core/routes/route-names';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { BenefitsCardComponent } from '../benefits-card/benefits-card.component';
import { DsButtonConfig, DsButtonSurface } from '../button/ds-button-config';
import { DsButtonComponent } from '../button/ds-button.component';
import { IconComponent } from '../icon/icon.component';

/** A whole page that says that something worked, with one button that leads on. */
@Component({
  selector: 'app-success-page-ds',
  imports: [BenefitsCardComponent, DsButtonComponent, IconComponent],
  templateUrl: './success-page-ds.component.html',
  styleUrl: './success-page-ds.component.scss',
  host: {
    '[class]': 'surface()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class SuccessPageDsComponent {
  private readonly navigation = inject(NavController);

  readonly surface = input<DsButtonSurface>('brand');
  readonly title = input.required<string>();
  readonly description = input<string>();
  /** Shown when the phone was offline as the page opened; what comes later changes nothing in what it says. */
  readonly noConnectivityMessage = input<string>();
  readonly button = input<DsButtonConfig>({
    label: 'Continuar',
    variant: 'primary',
    size: 'medium',
    shape: 'pill',
    onClick: () => void this.navigation.navigateRoot(RouteNames.home.main),
  });

  protected readonly wasOffline = !inject(ConnectivityState).isConnected();
}
