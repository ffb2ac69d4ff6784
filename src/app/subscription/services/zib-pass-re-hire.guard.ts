/*
 * Decides whether the promotion page may open. An ordinary visit passes at once; a re-hire link
 * needs a signed-in user, an offer, and a plan that still runs though its cancellation was asked
 * for. A refusal shows a warning and sends the user elsewhere.
 */
import { Injectable, inject } from '@angular/core';
import { ActivatedRouteSnapshot, Router, UrlTree } from '@angular/router';
import { RouteNames } from '../../core/routes/route-names';
import { SessionService } from '../../core/session/session.service';
import { ToastController } from '../../ui/toast/toast-controller';
import { ZibPassStateService } from '../stores/zib-pass-state.service';
import { ZibPassPromotionService } from './zib-pass-promotion.service';

/** Taking the plan up again at a discount is for those who cancelled it and for whom there is an offer. */
@Injectable({ providedIn: 'root' })
export class ZibPassReHireGuard {
  private readonly promotion = inject(ZibPassPromotionService);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);
  private readonly toasts = inject(ToastController);
  private readonly zibPass = inject(ZibPassStateService);

  async canActivate({ queryParamMap }: ActivatedRouteSnapshot): Promise<boolean | UrlTree> {
    if (queryParamMap.get('re-hire') !== 'true') return true;
    if (!this.session.isSignedIn()) {
      return this.refuse(
        'Esta promoção está disponível somente para usuários logados.',
        RouteNames.auth.signIn,
      );
    }
    const hasCoupon = await this.promotion.setCouponSelected();
    // Both plan checks are needed: an active plan fails isCanceled, and an inactive one fails
    // hasZibPass unless that is forced.
    if (hasCoupon && this.zibPass.hasZibPass() && this.zibPass.isCanceled()) return true;
    return this.refuse('Esta promoção não está disponível para o seu usuário.', RouteNames.home.main);
  }

  private refuse(reason: string, leadTo: string): UrlTree {
    // Not awaited, so the redirect doesn't wait for the message.
    void this.toasts.showWarningMessage(reason);
    return this.router.parseUrl(leadTo);
  }
}
