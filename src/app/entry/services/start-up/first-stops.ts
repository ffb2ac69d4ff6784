import { inject } from '@angular/core';
import { appInjector } from '../../../core/injector/app-injector';
import { RouteNames } from '../../../core/routes/route-names';
import { RouteRedirectService } from '../../../core/routes/route-redirect.service';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { AppVersionRepository } from '../../repositories/app-version.repository';
import { DeviceRepository } from '../../repositories/device.repository';
import { SplashExitService } from './splash-exit.service';

/** Opens a page of its own in place of the splash page when that is due, and tells whether it did. */
export type Stop = () => Promise<boolean>;

/** The backend knows something about the user, and can be asked. */
export const isUserOnline = (): boolean =>
  inject(SessionService).isSignedIn() && inject(ConnectivityState).isConnected();

export const offerUpdate: Stop = async () => {
  const exit = inject(SplashExitService);
  const redirect = inject(RouteRedirectService);
  const version = inject(AppVersionRepository);
  if (!inject(ConnectivityState).isConnected()) return false;

  const control = await version.getVersionControl();
  if (control.isLeft()) return false;
  const { isBreakingVersion, hasUpdateDisponibility } = control.extract();
  if (!isBreakingVersion && !hasUpdateDisponibility) return false;
  const isOffered = await exit.leaveFor([RouteNames.updateApp], { queryParams: { isBreakingVersion } });
  if (isOffered) redirect.clear(); // nothing else opens by itself, neither now nor later in this run
  return isOffered;
};

const confirmNewPhone: Stop = async () => {
  const exit = inject(SplashExitService);
  if (!isUserOnline()) return false;
  const { status, previousDevice } = await inject(DeviceRepository).shouldShowDeviceUpdatePage();
  return status && exit.leaveFor([RouteNames.permissions.device], { state: { previousDevice } });
};

const collectDebts: Stop = async () => {
  const exit = inject(SplashExitService);
  if (!isUserOnline()) return false;
  const { PendingPaymentService } = await import('../../../payments/stores/pending-payment.service');
  const isOwing = appInjector.get(PendingPaymentService).areTherePendingPayments();
  return isOwing && exit.leaveFor([RouteNames.pendings.pendingPayments]);
};

// What only signed-in users need is fetched for them alone: the landing page is to be there soon.

/** What comes before any page, also before one that a push or a link asked for. */
export const mandatoryStops: readonly Stop[] = [confirmNewPhone, collectDebts];
