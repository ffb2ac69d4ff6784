import { inject } from '@angular/core';
import { RouteNames } from '../../../core/routes/route-names';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { PendingPaymentService } from '../../../payments/stores/pending-payment.service';
import { AppVersionRepository } from '../../repositories/app-version.repository';
import { DeviceRepository } from '../../repositories/device.repository';
import { SplashExitService } from './splash-exit.service';

/** Opens a page of its own in place of the splash page when that is due, and tells whether it did. */
export type Stop = () => Promise<boolean>;

export const offerUpdate: Stop = async () => {
  const exit = inject(SplashExitService);
  const version = inject(AppVersionRepository);
  if (!inject(ConnectivityState).isConnected()) return false;

  const control = await version.getVersionControl();
  if (control.isLeft()) return false;
  const { isBreakingVersion, hasUpdateDisponibility } = control.extract();
  if (!isBreakingVersion && !hasUpdateDisponibility) return false;
  return exit.leaveFor([RouteNames.updateApp], { queryParams: { isBreakingVersion } });
};

const confirmNewPhone: Stop = async () => {
  const exit = inject(SplashExitService);
  const { status, previousDevice } = await inject(DeviceRepository).shouldShowDeviceUpdatePage();
  return status && exit.leaveFor([RouteNames.permissions.device], { state: { previousDevice } });
};

const collectDebts: Stop = async () => {
  const isOwing = inject(PendingPaymentService).areTherePendingPayments();
  if (!isOwing || !inject(ConnectivityState).isConnected()) return false;
  return inject(SplashExitService).leaveFor([RouteNames.pendings.pendingPayments]);
};

/** What comes before any page, also before one that a push or a link asked for. */
export const mandatoryStops: readonly Stop[] = [confirmNewPhone, collectDebts];
