import { Injectable, inject } from '@angular/core';
import { appInjector } from '../../core/injector/app-injector';
import { messageHtml } from '../overlay/message-html';
import { OpenOverlays } from '../overlay/open-overlays';
import { LoadingController } from './loading-controller';

@Injectable({ providedIn: 'root' })
export class LoadingService extends LoadingController {
  private readonly openOverlays = inject(OpenOverlays);

  /** The overlay on screen, or the one still on its way there: a second caller must not add another. */
  private overlay?: Promise<HTMLIonLoadingElement | undefined>;
  private removal = Promise.resolve();

  override async createLoading(message: string): Promise<void> {
    // Without a network its code may not have arrived: the work to wait for goes on all the same.
    this.overlay ??= this.removal.then(() => this.present(message)).catch(() => undefined);
    await this.overlay;
  }

  override async destroyLoading(): Promise<void> {
    if (!this.overlay) return;
    this.removal = this.overlay.then((overlay) => overlay && this.remove(overlay));
    this.overlay = undefined;
    await this.removal;
  }

  private async present(message: string): Promise<HTMLIonLoadingElement> {
    const { LoadingController } = await import('@ionic/angular/loading-controller');
    const overlay = await appInjector.get(LoadingController).create({
      mode: 'ios',
      cssClass: 'vantro-loading',
      spinner: null,
      backdropDismiss: false,
      message: `
        <div class="vantro-spinner-container">
          <div class="vantro-spinner-box"></div>
          <p>${messageHtml(message.replace('...', ''))}</p>
          <p class="body-2-light">Aguarde...</p>
        </div>`,
    });
    await overlay.present();
    return overlay;
  }

  private remove(overlay: HTMLIonLoadingElement): void {
    const page = document.getElementById('main');
    page?.removeAttribute('aria-hidden');
    page?.removeAttribute('inert');
    this.openOverlays.keepFocusInTopmost(); // a sheet under the loading overlay still covers the page
    void overlay.dismiss();
  }
}
