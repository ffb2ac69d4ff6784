/*
 * Frames a page with a bar, scrolling content and a footer of buttons, all configured through
 * inputs. Buttons may carry the name of an action instead of relying on their own callback; the
 * handler here turns such a name into a call to the campaign service and, for "back", a navigation
 * home.
 */
import { Component, Injector, inject, input } from '@angular/core';
import { Router } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { RouteNames } from '../../../core/routes/route-names';
import { ActionsContainerComponent } from '../actions-container/actions-container.component';
import { AppBarTransparentComponent } from '../app-bars/app-bar-transparent.component';
import { AppBarWithBackButtonComponent } from '../app-bars/app-bar-with-back-button.component';
import { AppBarWithoutAnyButtonComponent } from '../app-bars/app-bar-without-any-button.component';
import { PageFooterConfig, PageHeaderConfig, PagePadding } from './page-config';

/** The legacy kit's page frame; new pages take `app-ds-page`. */
@Component({
  selector: 'app-page',
  imports: [
    ActionsContainerComponent,
    AppBarTransparentComponent,
    AppBarWithBackButtonComponent,
    AppBarWithoutAnyButtonComponent,
    IonContent,
  ],
  templateUrl: './page.component.html',
  styles: `
    :host {
      display: flex;
      flex: 1 1 0;
      flex-direction: column;
      min-height: 0;
    }

    ion-content {
      min-height: 0;
    }

    footer {
      position: sticky;
      bottom: 0;
      z-index: 1;
      flex: none;
    }
  `,
  host: { '[style.background]': 'bgColor()' },
})
export class PageComponent {
  readonly header = input<PageHeaderConfig>();
  readonly footer = input<PageFooterConfig>();
  /**
   * Replaced as a whole: a page that sets one side has to give all four.
   */
  readonly padding = input<PagePadding>({ top: '24px', right: '24px', bottom: '24px', left: '24px' });
  /** A colour, behind everything. */
  readonly bgColor = input('var(--neutral-primary)');
  /** A colour, behind the content. */
  readonly backgroundColor = input('var(--ion-background-color)');
  readonly backButtonAction = input<() => void>();

  /**
   * Needed to get the campaign service later: its class is known only after the import, and
   * inject() can't be called after an await.
   */
  private readonly injector = inject(Injector);
  private readonly router = inject(Router);

  /** What a published campaign's buttons ask for by name. */
  async handleActionName(actionName: string): Promise<void> {
    const { DynamicCampaignService } = await import('../../../promotions/services/dynamic-campaign.service');
    const campaign = this.injector.get(DynamicCampaignService);
    // Contracts and stays on the page, as the next line returns for every name but "back". If
    // contracting fails, the error reaches the caller.
    if (actionName === 'promotional-zibpass') await campaign.contractPromotionalZibPass();
    if (actionName !== 'back') return;
    // Clears the discounts before leaving, so they are gone when home opens.
    campaign.cleanDiscounts();
    await this.router.navigate(['/', RouteNames.home.main]);
  }
}
