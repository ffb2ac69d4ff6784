import { Injectable, Injector, Provider, inject } from '@angular/core';
import { VehiclesStateService } from './accounts/stores/vehicles-state.service';
import { bind } from './core/injector/bind';
import { HelpDesk } from './core/session/help-desk.port';
import { UserData } from './core/session/user-data.port';
import { OfflineStay } from './core/store/offline-stay.port';
import { ZendeskService } from './help/services/zendesk.service';
import { PendingPaymentService } from './payments/stores/pending-payment.service';
import { WalletSignalsStateService } from './payments/stores/wallet-signals-state.service';
import { LocalNotificationId } from './promotions/records/local-notification-id';
import { LocalNotificationRepository } from './promotions/repositories/local-notification.repository';
import { DiscountStateService } from './promotions/stores/discount-state.service';
import { EmotionalStateService } from './promotions/stores/emotional-state.service';
import { NotificationsService } from './promotions/stores/notifications.service';
import { CheckinOfflineSync } from './stays/services/checkin-offline-sync';
import { SingleStayStateService } from './stays/stores/single-stay-state.service';
import { ZibPassStayStateService } from './stays/stores/zib-pass-stay-state.service';
import { ZibPassStateService } from './subscription/stores/zib-pass-state.service';
import { VehicleDebtsService } from './vehicle-debts/stores/vehicle-debts.service';

// The stores are taken from the injector when they are needed: their repositories lead back to the core.

@Injectable({ providedIn: 'root' })
class UserStores extends UserData {
  private readonly injector = inject(Injector);

  override clear(): void {
    this.injector.get(ZibPassStateService).clear();
    this.injector.get(ZibPassStayStateService).clear();
    this.injector.get(SingleStayStateService).clear();
    this.injector.get(PendingPaymentService).clear();
    this.injector.get(NotificationsService).clear();
    this.injector.get(WalletSignalsStateService).clear();
  }

  override clearChoices(): void {
    this.injector.get(ZibPassStayStateService).checkOutUnsubscribeTimeCount();
    this.injector.get(SingleStayStateService).checkOutUnsubscribeTimeCount();
    this.injector.get(VehicleDebtsService).reset();
    this.injector.get(VehiclesStateService).clear();
    this.injector.get(DiscountStateService).resetState();
    this.injector.get(EmotionalStateService).clear();
    this.forgetOffers().catch(() => undefined); // never loaded, and no network: nothing to forget
  }

  /** These flows arrive with the pages that start them, not with the app. */
  private async forgetOffers(): Promise<void> {
    const [{ DynamicCampaignService }, { ZibPassPromotionService }] = await Promise.all([
      import('./promotions/services/dynamic-campaign.service'),
      import('./subscription/services/zib-pass-promotion.service'),
    ]);
    this.injector.get(DynamicCampaignService).clear();
    this.injector.get(ZibPassPromotionService).forgetUser();
  }
}

@Injectable({ providedIn: 'root' })
class StayFlow extends OfflineStay {
  private readonly injector = inject(Injector);

  override replay(): Promise<void> {
    return this.injector.get(CheckinOfflineSync).trySyncOfflineData();
  }

  override refreshStays(): void {
    void this.injector.get(ZibPassStayStateService).getActiveStay();
    void this.injector.get(SingleStayStateService).getActiveStay();
  }

  override cancelReminder(): Promise<void> {
    return this.injector.get(LocalNotificationRepository).cancel(LocalNotificationId.OFFLINE_CHECKIN);
  }
}

/** Where the core sets features in motion: the whole list of arrows that point upwards. */
export const ports: Provider[] = [
  bind(HelpDesk, ZendeskService),
  bind(OfflineStay, StayFlow),
  bind(UserData, UserStores),
];
