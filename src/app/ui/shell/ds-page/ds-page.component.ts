import { Component, computed, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { RouteNames } from '../../../core/routes/route-names';
import { WarningsService } from '../../../parks/stores/warnings.service';
import { PixStatusBannerStateService } from '../../../payments/stores/pix-status-banner-state.service';
import { ButtonBarComponent } from '../../button/button-bar.component';
import { BottomNavigationComponent } from '../bottom-navigation/bottom-navigation.component';
import { HeaderHomeComponent } from '../header-home/header-home.component';
import { HeaderSectionComponent } from '../header-section/header-section.component';
import { DsPageFooter, DsPageHeader, DsPagePadding } from './ds-page-config';

/** The frame of a page: header, the page's own content, which scrolls, and footer. */
@Component({
  selector: 'app-ds-page',
  imports: [
    BottomNavigationComponent,
    ButtonBarComponent,
    HeaderHomeComponent,
    HeaderSectionComponent,
    IonContent,
  ],
  templateUrl: './ds-page.component.html',
  styleUrl: './ds-page.component.scss',
})
export class DsPageComponent {
  readonly header = input<DsPageHeader>();
  readonly footer = input<DsPageFooter>();
  readonly padding = input<DsPagePadding | undefined>({
    top: 'spacing-3xl',
    right: 'spacing-3xl',
    bottom: 'spacing-3xl',
    left: 'spacing-3xl',
  });
  /** A design token, for header and content. */
  readonly backgroundColor = input('surface-primary');

  private readonly warnings = inject(WarningsService);
  private readonly pixBanner = inject(PixStatusBannerStateService);

  // Read once: a page lives on under others, when the address is theirs.
  private readonly isOnHomePage = inject(Router).url.includes(RouteNames.home.main);

  /** The home page's own banners lie above the frame, and keep clear of the phone's status bar. */
  protected readonly isUnderBanner = computed(
    () =>
      this.isOnHomePage && (this.warnings.hasWarnings() || this.pixBanner.statusPaymentPix() !== undefined),
  );

  protected readonly background = computed(() => `var(--${this.backgroundColor()})`);

  protected spacing(token: string): string {
    return `var(--${token}, 0px)`;
  }
}
