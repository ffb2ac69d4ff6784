/*
 * Compares the phone's push token with the stored copy and, when they differ, sends the new one to
 * the backend and to marketing. The stored copy is written only after a 200, so it stands for the
 * last token the backend accepted. A failed request leaves the old copy in place, and the next
 * comparison finds a difference again.
 */
import { Injectable, inject } from '@angular/core';
import { MarketingPush } from '../../core/device/marketing-push';
import { NotificationPermission } from '../../core/device/notification-permission';
import { PhoneIdentity } from '../../core/device/phone-identity';
import { environment } from '../../core/environment/environment';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';

/** Keeps the backend informed where pushes reach this phone. What fails is tried again at the next start. */
@Injectable({ providedIn: 'root' })
export class PushRegistration {
  private readonly http = inject(CustomHttpClient);
  private readonly marketing = inject(MarketingPush);
  private readonly permission = inject(NotificationPermission);
  private readonly phone = inject(PhoneIdentity);
  private readonly storage = inject(StorageRepository);

  async registerForNotifications(): Promise<void> {
    if ((await this.phone.info()).platform === 'web') return;
    try {
      const token = await this.permission.pushToken();
      if ((await this.storage.read('pushToken')) !== token) {
        // Not awaited: the caller needn't wait for the network, and the method catches the
        // request's failures itself.
        void this.updatePushTokenOnStorageAndDatabase(token);
      }
    } catch {
      // The phone has no token yet.
    }
  }

  private async updatePushTokenOnStorageAndDatabase(token: string): Promise<void> {
    try {
      const { status } = await this.http.patch({ url: `${environment.apiBaseURL}/devices?tokenId=${token}` });
      if (status === 200) await this.storage.setStorage('pushToken', token);
    } catch {
      // Not stored, hence sent again.
    }
    // Reached whatever became of the request above, so marketing learns the token even when the
    // backend didn't.
    this.marketing.reach(token);
    this.marketing.allow(true);
  }
}
