import { Injectable, Injector, Provider, inject } from '@angular/core';
import { bind } from './core/injector/bind';
import { HelpDesk } from './core/session/help-desk.port';
import { UserData } from './core/session/user-data.port';
import { OfflineStay } from './core/store/offline-stay.port';
import { ZendeskService } from './help/services/zendesk.service';
import { PendingPaymentService } from './payments/stores/pending-payment.service';
import { EmotionalStateService } from './promotions/stores/emotional-state.service';
import { NotificationsService } from './promotions/stores/notifications.service';
import { VehicleDebtsService } from './vehicle-debts/stores/vehicle-debts.service';

@Injectable({ providedIn: 'root' })
class UserStores extends UserData {
  // Taken when they are cleared: their repositories lead back to the session.
  private readonly injector = inject(Injector);

  override clear(): void {
    this.injector.get(PendingPaymentService).clear();
    this.injector.get(NotificationsService).clear();
  }

  override clearChoices(): void {
    this.injector.get(VehicleDebtsService).reset();
    this.injector.get(EmotionalStateService).clear();
  }
}

/** Nothing is done offline yet. */
@Injectable({ providedIn: 'root' })
class StayFlow extends OfflineStay {
  override async replay(): Promise<void> {}
  override refreshStays(): void {}
  override async cancelReminder(): Promise<void> {}
}

/** Where the core sets features in motion: the whole list of arrows that point upwards. */
export const ports: Provider[] = [
  bind(HelpDesk, ZendeskService),
  bind(OfflineStay, StayFlow),
  bind(UserData, UserStores),
];
