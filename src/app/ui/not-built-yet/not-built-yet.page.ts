/*
 * Shows a page's name, a notice that it is under construction and a button that leads back. Where
 * back is depends on how the page was opened: as a modal, after another page, or as the first one.
 */
import { Location } from '@angular/common';
import { Component, inject, input } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { ModalController } from '../modal/modal-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../core/routes/route-names';

/** Stands where a page is still to come. */
@Component({
  selector: 'app-not-built-yet',
  imports: [IonContent],
  template: `
    <ion-content>
      <section>
        <h1 class="display-md-bold">{{ pageName() }}</h1>
        <p class="text-lg-regular">Esta página ainda está em construção.</p>
        <button type="button" (click)="goBack()">Voltar</button>
      </section>
    </ion-content>
  `,
  styleUrl: './not-built-yet.page.scss',
})
export class NotBuiltYetPage {
  readonly pageName = input('');
  readonly isOpenedInModal = input(false);

  private readonly location = inject(Location);
  private readonly modals = inject(ModalController);
  private readonly navigation = inject(NavController);

  goBack(): void {
    // The modal comes first, because a step back in the history would act on the page under it.
    if (this.isOpenedInModal()) void this.modals.dismiss();
    else if (history.length > 1) this.location.back();
    else void this.navigation.navigateRoot(RouteNames.home.main);
  }
}
