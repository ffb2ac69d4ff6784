/*
 * Shows the offer, asks for background location when the user accepts, and leaves what follows to
 * the parent. The footer's first button runs `ask`, which emits `answered` with the repository's
 * answer; the second emits `declined` without asking. Both tracked events carry the variant, so
 * the figures of the two pages stay apart.
 */
import { Component, OnInit, computed, inject, input, output, signal } from '@angular/core';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { RouteNames } from '../../../core/routes/route-names';
import {
  BackgroundLocationAnswer,
  GeolocationRepository,
} from '../../../parks/repositories/geolocation.repository';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';

type Names = typeof RouteNames.permissions;

/** The frame of the two pages that offer benefits for the position while the app is closed. */
@Component({
  selector: 'app-background-location-offer',
  imports: [DsPageComponent],
  templateUrl: './background-location-offer.component.html',
  styleUrl: './background-location-offer.component.scss',
})
export class BackgroundLocationOfferComponent implements OnInit {
  /** The page's route name, by which the two are compared. */
  readonly variant = input.required<Names['geolocationInBackgroundA' | 'geolocationInBackgroundB']>();
  readonly answered = output<BackgroundLocationAnswer>();
  readonly declined = output<void>();

  private readonly analytics = inject(AnalyticsRepository);
  private readonly geolocation = inject(GeolocationRepository);

  private readonly isAsking = signal(false);

  /**
   * Reading isAsking inside computed rebuilds the footer when it changes, so the first button
   * shows as loading while the question is open.
   */
  protected readonly footer = computed<DsPageFooter>(() => ({
    type: 'vertical',
    hasShadow: false,
    buttons: [
      { label: 'Ativar benefícios automáticos', loading: this.isAsking(), onClick: () => void this.ask() },
      { label: 'Não quero os benefícios', variant: 'text', onClick: () => this.declined.emit() },
    ],
  }));

  /**
   * Waits for ngOnInit because `track` reads the required input `variant`, which throws if read in
   * the constructor.
   */
  ngOnInit(): void {
    this.track('[permission]_display_bg_geolocation');
  }

  /**
   * Acceptance is tracked before the question, so it counts the tap and not the answer. Loading
   * ends before `answered` is emitted, so the parent reacts to a footer at rest.
   */
  private async ask(): Promise<void> {
    this.track('[permission]_accept_bg_geolocation');
    this.isAsking.set(true);
    const answer = await this.geolocation.setupBackgroundLocation();
    this.isAsking.set(false);
    this.answered.emit(answer);
  }

  private track(event: string): void {
    void this.analytics.trackEvent(event, { type: this.variant() });
  }
}
