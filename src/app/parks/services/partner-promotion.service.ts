/*
 * Compares the partner of the driver's best coupons with a list on the device of partners already
 * shown. Finding a partner doesn't record it: until `markAsViewed` is called with it, the same one
 * can be found again.
 */
import { Injectable, inject } from '@angular/core';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { DiscountStateService } from '../../promotions/stores/discount-state.service';

/** Partners that grant the driver a discount; each is introduced once. */
@Injectable({ providedIn: 'root' })
export class PartnerPromotionService {
  private readonly discounts = inject(DiscountStateService);
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);

  /** The best partner, if the driver hasn't met it yet. */
  async findNewPartner(): Promise<string | undefined> {
    if (await this.session.isGuest()) return undefined;
    // Awaited first, so that `bestProviderCoupons` is read after the grouping has run.
    await this.discounts.setGroupedCoupons();
    const partner = this.discounts.bestProviderCoupons()?.partner;
    return partner !== undefined && !(await this.viewedPartners()).includes(partner) ? partner : undefined;
  }

  async markAsViewed(partner: string): Promise<void> {
    // The write replaces the whole list, so the partners seen before are carried over.
    await this.storage.setStorage('viewedPartnerPromotions', [...(await this.viewedPartners()), partner]);
  }

  private async viewedPartners(): Promise<readonly string[]> {
    return (await this.storage.read('viewedPartnerPromotions')) ?? [];
  }
}
