/*
 * Makes the case for notifications and leads on whether the user agrees or puts it off. Opening
 * the page already stores the time of asking, before a button is touched. Agreeing runs the
 * phone's own question first and then takes the same `goOn` path as deciding later, with the
 * target chosen by whether somebody is signed in.
 */
import { Component, computed, inject, signal } from '@angular/core';
import { RouteNames } from '../../../core/routes/route-names';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { DsPageFooter } from '../../../ui/shell/ds-page/ds-page-config';
import { DsPageComponent } from '../../../ui/shell/ds-page/ds-page.component';
import { DeviceRepository } from '../../repositories/device.repository';
import { NextPageService } from '../../services/next-page.service';

/** Speaks for notifications before the phone asks. Offered once, also to those who leave it by the back button. */
@Component({
  selector: 'app-notification-permission',
  imports: [DsPageComponent],
  template: `
    <app-ds-page [footer]="footer()">
      <section>
        <h1 class="display-md-bold">Ative suas notificações e fique por dentro de tudo!</h1>
        <img src="assets/illustrations/ds/notifications.svg" alt="" />
      </section>
    </app-ds-page>
  `,
  styleUrl: '../centred.scss',
})
export class NotificationPermissionPage {
  private readonly devices = inject(DeviceRepository);
  private readonly next = inject(NextPageService);
  private readonly session = inject(SessionService);

  private readonly isAsking = signal(false);

  /**
   * Recomputed when `isAsking` changes, so that the first button shows its loading state while the
   * phone's question is open.
   */
  protected readonly footer = computed<DsPageFooter>(() => ({
    type: 'vertical',
    buttons: [
      { label: 'Ativar notificações', loading: this.isAsking(), onClick: () => void this.ask() },
      { label: 'Decidir depois', variant: 'text', onClick: () => void this.goOn() },
    ],
  }));

  constructor() {
    // `inject` may be called here because a constructor runs in an injection context. The time is
    // stored as an ISO text in UTC, and the page doesn't wait for the writing.
    void inject(StorageRepository).setStorage('lastTimeAskedAboutNotification', new Date().toISOString());
  }

  private async ask(): Promise<void> {
    this.isAsking.set(true);
    // The answer isn't looked at: a refusal leads on just as a consent does.
    await this.devices.askDevicePermissionToUseNotification();
    await this.goOn();
    this.isAsking.set(false);
  }

  /**
   * The session is asked at the time of leaving: signed in leads to home, otherwise to the landing
   * page.
   */
  private goOn(): Promise<void> {
    return this.next.open(this.session.isSignedIn() ? RouteNames.home.main : RouteNames.landing);
  }
}
