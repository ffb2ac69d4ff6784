/*
 * Tells the user about a newer version and offers to update, with a second button for later unless
 * the version is breaking. The two button configurations are fixed; the computed footer merely
 * picks which of them to show, from the query parameter. Updating goes to the version repository,
 * putting it off goes to the home page.
 */
import { Component, computed, inject, input } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { DsButtonConfig } from '../../../ui/button/ds-button-config';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { AppVersionRepository } from '../../repositories/app-version.repository';

/** Asks the user to take the app's newer version; one that the backend demands can't be put off. */
@Component({
  selector: 'app-update-app',
  imports: [AnimationComponent, DsPageComponent],
  template: `
    <app-ds-page [footer]="footer()">
      <section>
        <app-animation src="assets/animations/cogwheels.json" />
        <h1 class="display-md-bold">Uma nova versão do app está disponível!</h1>
        <p class="text-lg-regular">Para continuar usando a Vantro, é necessário realizar a atualização.</p>
      </section>
    </app-ds-page>
  `,
  styleUrls: ['../centred.scss', './update-app.page.scss'],
})
export class UpdateAppPage {
  /** The address's query parameter, a text. */
  readonly isBreakingVersion = input<string>();

  private readonly appVersion = inject(AppVersionRepository);
  private readonly navigation = inject(NavController);

  private readonly update: DsButtonConfig = {
    label: 'Atualizar agora',
    onClick: () => void this.appVersion.updateApp(),
  };
  private readonly later: DsButtonConfig = {
    label: 'Atualizar depois',
    variant: 'secondary',
    // Home becomes the root and takes over the history entry, so that going back doesn't return to
    // this page.
    onClick: () => void this.navigation.navigateRoot(RouteNames.home.main, { replaceUrl: true }),
  };

  /**
   * Compared with the text 'true', because 'false' is a non-empty string and would pass a plain
   * truth check. So 'true' gives one button, and 'false' or `undefined` gives two.
   */
  protected readonly footer = computed<DsPageFooter>(() => ({
    type: 'vertical',
    hasShadow: false,
    buttons: this.isBreakingVersion() === 'true' ? [this.update] : [this.update, this.later],
  }));
}
