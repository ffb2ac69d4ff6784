/*
 * Lists nearby parks in a native disclosure element and reports how it is used. The cards come
 * from the parent, and without any the whole section is absent. The wish to see them on the map
 * goes back to the parent as an output, so this component does no navigation itself.
 */
import { Component, inject, input, output } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { IconComponent } from '../../../ui/icon/icon.component';
import { LinkComponent } from '../../../ui/link/link.component';
import { NearMeCard } from '../../records/near-me-card';
import { CardParkingNearMeComponent } from '../card-parking-near-me/card-parking-near-me.component';

/** The parks within a few minutes' walk, folded away until the driver wants them. */
@Component({
  selector: 'app-near-me-section',
  imports: [CardParkingNearMeComponent, IconComponent, LinkComponent],
  template: `
    @if (cards().length > 0) {
      <details (toggle)="trackOpening($event)">
        <summary>
          <app-icon name="carro_coberto" size="32" color="icon-border-brand" />
          <span class="text-md-bold">Ver estacionamentos próximos de mim</span>
          <app-icon class="chevron" name="chevron_baixo" size="20" color="icon-border-brand" />
        </summary>
        <ul>
          @for (card of cards(); track card.park.id) {
            <li><app-card-parking-near-me [card]="card" /></li>
          }
        </ul>
        <app-link label="Ver no mapa" fontStyle="text-sm-bold" (click)="openMap()" />
      </details>
    }
  `,
  styleUrl: './near-me-section.component.scss',
})
export class NearMeSectionComponent {
  /**
   * Each card is tracked by its park's id, so a park should appear only once.
   */
  readonly cards = input<readonly NearMeCard[]>([]);
  readonly viewOnMap = output();

  private readonly analytics = inject(AnalyticsRepository);

  protected trackOpening({ target }: Event): void {
    // The toggle event fires on folding as well as unfolding; checking the state counts only the
    // openings.
    if ((target as HTMLDetailsElement).open) {
      void this.analytics.trackEvent('[home]_open_near_me_accordion');
    }
  }

  protected openMap(): void {
    void this.analytics.trackEvent('[home]_touch_near_me_view_map');
    // Emitted without waiting for the analytics call above.
    this.viewOnMap.emit();
  }
}
