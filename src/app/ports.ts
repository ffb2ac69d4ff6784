import { Injectable, Provider, inject } from '@angular/core';
import { appInjector } from './core/injector/app-injector';
import { bind } from './core/injector/bind';
import { HelpDesk } from './core/session/help-desk.port';
import { StorageRepository } from './core/storage/storage.repository';
import { OfflineStay } from './core/store/offline-stay.port';
import { ZendeskService } from './help/services/zendesk.service';
import { LocalNotificationId } from './promotions/records/local-notification-id';
import { LocalNotificationRepository } from './promotions/repositories/local-notification.repository';

/** The network is looked at before the first page is there: the code of stays is fetched for whoever can have one. */
@Injectable({ providedIn: 'root' })
class StayFlow extends OfflineStay {
  private readonly notifications = inject(LocalNotificationRepository);
  private readonly storage = inject(StorageRepository);

  override async replay(): Promise<void> {
    if ((await this.storage.getStorage('firebaseUser')).isLeft()) return; // nobody is signed in
    const { CheckinOfflineSync } = await import('./stays/services/checkin-offline-sync');
    await appInjector.get(CheckinOfflineSync).trySyncOfflineData();
  }

  override cancelReminder(): Promise<void> {
    return this.notifications.cancel(LocalNotificationId.OFFLINE_CHECKIN);
  }
}

/** Where the core sets features in motion: the whole list of arrows that point upwards. */
export const ports: Provider[] = [bind(HelpDesk, ZendeskService), bind(OfflineStay, StayFlow)];
