/*
 * Shows the driver's current stay, with the name of the park and the time parked, and leads to its
 * details on a tap. Two stores can hold a stay, and the signal `store` picks between them; the
 * texts read through it, so they follow when the choice changes. The tap makes the same choice
 * again to find the matching page.
 */
import { Component, computed, inject } from '@angular/core';
import { Router } from '@angular/router';
import { RouteNames } from '../../../core/routes/route-names';
import { homeFooter } from '../../../parks/components/home-body/home-footer';
import { SectionLeadComponent } from '../../../ui/section-lead/section-lead.component';
import { DsPageHeader } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { SingleStayStateService } from '../../stores/single-stay-state.service';
import { ZibPassStayStateService } from '../../stores/zib-pass-stay-state.service';

/** The home page of a driver who is parked. */
@Component({
  selector: 'app-active-stay',
  imports: [DsPageComponent, SectionLeadComponent],
  template: `
    <app-ds-page [header]="header" [footer]="footer">
      <section>
        <h1 class="display-md-bold">Estadia ativa</h1>
        <app-section-lead
          state="idle"
          leftIcon="pin_localizacao"
          [hasRightChevron]="true"
          [title]="parkName()"
          [secondaryText]="stayTime()"
          (click)="goToActiveStayDetails()"
        />
      </section>
    </app-ds-page>
  `,
  styles: `
    :host {
      display: contents;
    }

    section {
      display: flex;
      flex-direction: column;
      gap: var(--spacing-3xl);
    }
  `,
})
export class ActiveStayComponent {
  private readonly router = inject(Router);
  private readonly singleStay = inject(SingleStayStateService);
  private readonly zibPassStay = inject(ZibPassStayStateService);

  protected readonly header: DsPageHeader = { appBar: 'header-home', variant: 'modern' };
  protected readonly footer = homeFooter();

  /**
   * The zib pass store wins when it has an active stay. In every other case the single stay store
   * is used, even if it has none, so what is read from it must cope with that.
   */
  private readonly store = computed(() =>
    this.zibPassStay.hasActiveStay() ? this.zibPassStay : this.singleStay,
  );
  /**
   * Without a park the title is an empty text, not "undefined".
   */
  protected readonly parkName = computed(() => this.store().park().extract()?.name ?? '');
  protected readonly stayTime = computed(() => `Estacionado há ${this.store().stayTimeInHourAndMinutes()}`);

  protected goToActiveStayDetails(): void {
    const { singlePayment, zibPass } = RouteNames;
    // Both groups of routes have an `activeStayDetails`, so picking the group is enough. It is
    // decided at the tap and by the same test as `store`, which keeps the page in line with the
    // stay shown.
    const { activeStayDetails } = this.zibPassStay.hasActiveStay() ? zibPass : singlePayment;
    void this.router.navigate([activeStayDetails]);
  }
}
