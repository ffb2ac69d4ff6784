/*
 * Fetches campaign rewards and promotions side by side and puts what it gets into CampaignsService
 * and DiscountStateService. load waits for the rewards and for the list of promotions, while
 * redeeming them and fetching the coupons go on after it has ended. The requests go through
 * valueOf, and an empty answer is passed over or taken as an empty list.
 */
import { Injectable, inject } from '@angular/core';
import { valueOf } from '../../../core/either/value-of';
import { SessionService } from '../../../core/session/session.service';
import { CampaignTrigger } from '../../../promotions/records/campaign';
import { Promotion } from '../../../promotions/records/coupon';
import { CampaignsRepository } from '../../../promotions/repositories/campaigns.repository';
import { DiscountsRepository } from '../../../promotions/repositories/discounts.repository';
import { CampaignsService } from '../../../promotions/services/campaigns.service';
import { DiscountStateService } from '../../../promotions/stores/discount-state.service';
import { SingleStayStateService } from '../../../stays/stores/single-stay-state.service';

/** What the user can earn and save. A start does without whatever of it can't be had. */
@Injectable({ providedIn: 'root' })
export class StartUpOffersService {
  private readonly campaigns = inject(CampaignsService);
  private readonly campaignsRepository = inject(CampaignsRepository);
  private readonly discounts = inject(DiscountStateService);
  private readonly discountsRepository = inject(DiscountsRepository);
  private readonly session = inject(SessionService);
  private readonly singleStay = inject(SingleStayStateService);

  async load(): Promise<void> {
    await Promise.all([this.loadRewards(), this.loadPromotions()]);
  }

  private async loadRewards(): Promise<void> {
    // One trigger is asked about after the other, so the time this takes is the sum of the
    // requests. A trigger without a campaign adds nothing.
    for (const trigger of Object.values(CampaignTrigger)) {
      const campaign = await valueOf(() => this.campaignsRepository.getCampaignValue({ trigger }));
      if (campaign) this.campaigns.addCampaign(trigger, campaign.rewardValue);
    }
  }

  /** Nobody waits for the coupons. */
  private async loadPromotions(): Promise<void> {
    const promotions = (await valueOf(() => this.discountsRepository.getPromotions())) ?? [];
    // The order counts: redeeming creates coupons, and the list fetched afterwards can then
    // include them.
    void this.redeem(promotions).then(() => this.loadCoupons());
  }

  private async redeem(promotions: readonly Promotion[]): Promise<void> {
    for (const { id, autoRedeem } of promotions) {
      if (!autoRedeem) continue;
      // The coupon that comes back is not used here, because loadCoupons fetches the whole list
      // later.
      await valueOf(() => this.discountsRepository.createCouponFromPromotion({ promotionId: id }));
    }
  }

  private async loadCoupons(): Promise<void> {
    // Read before the first await, to be compared with whoever is signed in once the coupons have
    // arrived.
    const userId = this.session.currentUser()?.id;
    await this.singleStay.getActiveStay(); // a coupon that is chosen changes what the stay costs
    const coupons = await valueOf(() => this.discountsRepository.getCoupons());
    // They may have signed out meanwhile: the next user gets none of this.
    if (!coupons || this.session.currentUser()?.id !== userId) return;
    // An empty list gets here too and is handed to the store; a missing answer has returned above
    // and leaves the store as it was.
    this.discounts.set('coupons', coupons);
    this.discounts.chooseAutomatically(coupons);
  }
}
