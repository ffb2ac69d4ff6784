/*
 * Draws the frame around the pages: an offline banner, the router outlet, an opening bar and the
 * place for overlays. Creating it also triggers the app's setup, and a single connectivity value
 * decides about the banner and the outlet's layout.
 */
import { Component, inject } from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { AppSetup } from './app-setup';
import { ConnectivityState } from './core/store/connectivity-state';
import { OfflineBannerComponent } from './ui/offline-banner/offline-banner.component';
import { OpeningBarComponent } from './ui/opening-bar/opening-bar.component';
import { OverlayHostDirective } from './ui/overlay/overlay-host.directive';

@Component({
  selector: 'app-root',
  imports: [IonApp, IonRouterOutlet, OfflineBannerComponent, OpeningBarComponent, OverlayHostDirective],
  template: `
    <ion-app>
      @if (!isConnected()) {
        <app-offline-banner />
      }
      <ion-router-outlet id="main" [class.is-offline]="!isConnected()" />
      <app-opening-bar />
      <ng-container appOverlayHost />
    </ion-app>
  `,
  styles: `
    ion-router-outlet {
      max-width: var(--page-width);
      margin-inline: auto;
    }

    .is-offline {
      --ion-safe-area-top: 0px; /* the banner keeps clear of the status bar for the page below it */

      position: relative;
      width: 100%;
      height: 100%;
    }
  `,
})
export class AppComponent {
  protected readonly isConnected = inject(ConnectivityState).isConnected;

  /**
   * The root component is created once, so the setup runs once.
   */
  constructor() {
    inject(AppSetup).run();
  }
}
