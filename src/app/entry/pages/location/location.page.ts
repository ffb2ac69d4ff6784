/*
 * Presents the benefits of sharing the position and passes the user on to the consent flow when
 * they tap the one button. The page decides nothing itself: both query parameters go unchanged to
 * `LocationConsentService`.
 */
import { Component, inject, input } from '@angular/core';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { CheckListComponent } from '../../components/check-list/check-list.component';
import { LOCATION_BENEFITS } from '../../records/location-benefits';
import { LocationConsentService } from '../../services/location-consent.service';

@Component({
  selector: 'app-location',
  imports: [CheckListComponent, DsPageComponent],
  template: `
    <app-ds-page [footer]="footer">
      <section class="text-lg-regular">
        <img src="assets/illustrations/ds/purple-pin.svg" alt="" width="160" height="160" />
        <h1 class="display-md-bold">Ative sua localização</h1>
        <p>Encontre estacionamentos próximos com desconto!</p>
        <app-check-list [items]="benefits" />
        <p class="text-md-regular">Mude essa permissão quando quiser.</p>
      </section>
    </app-ds-page>
  `,
  styleUrl: '../centred.scss',
})
export class LocationPage {
  /** Query parameters. */
  readonly route = input<string>();
  readonly checkin = input<string>();

  private readonly consent = inject(LocationConsentService);

  protected readonly benefits = LOCATION_BENEFITS;
  /**
   * Built once, because neither label nor handler depends on a signal. The arrow function puts off
   * the call until the tap, when the inputs have their values.
   */
  protected readonly footer: DsPageFooter = {
    hasShadow: false,
    buttons: [{ label: 'Continuar', onClick: () => void this.askAndGoOn() }],
  };

  /**
   * Either parameter may be missing from the address and then arrives as `undefined`; no default
   * is put in here.
   */
  private askAndGoOn(): Promise<void> {
    return this.consent.askAndGoOn({ route: this.route(), checkin: this.checkin() });
  }
}
