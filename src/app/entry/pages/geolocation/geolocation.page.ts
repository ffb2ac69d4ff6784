/*
 * Shows why the position is useful, with a single button that starts the consent flow. The page
 * keeps no state of its own and doesn't navigate: a tap collects both query parameters and hands
 * them to `LocationConsentService`, which takes over from there.
 */
import { Component, inject, input } from '@angular/core';
import { PageFooterConfig } from '../../../ui/shell/page/page-config';
import { PageComponent } from '../../../ui/shell/page/page.component';
import { CheckListComponent } from '../../components/check-list/check-list.component';
import { LOCATION_BENEFITS } from '../../records/location-benefits';
import { LocationConsentService } from '../../services/location-consent.service';

/** The location page in the legacy kit's look; only links from outside still lead here. */
@Component({
  selector: 'app-geolocation',
  imports: [CheckListComponent, PageComponent],
  template: `
    <app-page [footer]="footer">
      <section class="body-1-regular">
        <img src="assets/illustrations/pin-map.svg" alt="" width="160" height="160" />
        <p class="accent body-1-bold">Ative sua localização</p>
        <h1 class="heading-4-bold">Encontre estacionamentos próximos com desconto!</h1>
        <app-check-list [items]="benefits" />
        <p class="body-2-regular">Mude essa permissão quando quiser.</p>
      </section>
    </app-page>
  `,
  styleUrl: '../centred.scss',
  styles: `
    .accent {
      color: var(--text-brand);
    }
  `,
})
export class GeolocationPage {
  /** Query parameters. */
  readonly route = input<string>();
  readonly checkin = input<string>();

  private readonly consent = inject(LocationConsentService);

  protected readonly benefits = LOCATION_BENEFITS;
  /**
   * A plain object is enough, as nothing in this footer changes while the page is open.
   */
  protected readonly footer: PageFooterConfig = {
    buttons: [{ label: 'Continuar', role: 'primary', onClick: () => void this.askAndGoOn() }],
  };

  /**
   * The inputs are read at the tap, since they aren't bound yet while the fields are initialised.
   * With a `route` of 'card-list' and no `checkin`, the service gets 'card-list' and `undefined`.
   */
  private askAndGoOn(): Promise<void> {
    return this.consent.askAndGoOn({ route: this.route(), checkin: this.checkin() });
  }
}
