import { Provider } from '@angular/core';
import { AuthRepository } from './accounts/repositories/auth.repository';
import { VantroAuthService } from './accounts/repositories/vantro-auth.service';
import { VehicleRepository } from './accounts/repositories/vehicle.repository';
import { ApiAuthRepository } from './accounts/wire/api-auth.repository';
import { ApiVantroAuthService } from './accounts/wire/api-vantro-auth.service';
import { ApiVehicleRepository } from './accounts/wire/api-vehicle.repository';
import { RemoteCheckoutRepository } from './checkout/repositories/remote-checkout.repository';
import { ApiRemoteCheckoutRepository } from './checkout/wire/api-remote-checkout.repository';
import { AnalyticsRepository } from './core/analytics/analytics.repository';
import { FanOutAnalyticsRepository } from './core/analytics/fan-out-analytics.repository';
import { NoopAnalyticsRepository } from './core/analytics/noop-analytics.repository';
import { CapacitorPhoneFiles } from './core/device/capacitor-phone-files';
import { PhoneFiles } from './core/device/phone-files';
import { environment } from './core/environment/environment';
import { ErrorHandle } from './core/errors/error-handle';
import { ErrorHandleService } from './core/errors/error-handle.service';
import { ErrorLogRepository } from './core/errors/error-log.repository';
import { ErrorManagementRepository } from './core/errors/error-management.repository';
import { FirebaseIdentityProvider } from './core/identity/firebase-identity.provider';
import { IdentityProvider } from './core/identity/identity-provider';
import { bind } from './core/injector/bind';
import { FirebaseRemoteConfig } from './core/remote-config/firebase-remote-config';
import { RemoteConfig } from './core/remote-config/remote-config';
import { ApiSocketRepository } from './core/socket/api-socket.repository';
import { SocketRepository } from './core/socket/socket.repository';
import { PreferencesStorageRepository } from './core/storage/preferences-storage.repository';
import { StorageRepository } from './core/storage/storage.repository';
import { AppVersionRepository } from './entry/repositories/app-version.repository';
import { DeviceRepository } from './entry/repositories/device.repository';
import { TermsRepository } from './entry/repositories/terms.repository';
import { ApiAppVersionRepository } from './entry/wire/api-app-version.repository';
import { ApiDeviceRepository } from './entry/wire/api-device.repository';
import { ApiTermsRepository } from './entry/wire/api-terms.repository';
import { GeolocationRepository } from './parks/repositories/geolocation.repository';
import { ParkingRepository } from './parks/repositories/parking.repository';
import { PlaceRepository } from './parks/repositories/place.repository';
import { ApiGeolocationRepository } from './parks/wire/api-geolocation.repository';
import { ApiParkingRepository } from './parks/wire/api-parking.repository';
import { ApiPlaceRepository } from './parks/wire/api-place.repository';
import { SinglePaymentRepository } from './pay-per-stay/repositories/single-payment.repository';
import { ApiSinglePaymentRepository } from './pay-per-stay/wire/api-single-payment.repository';
import { CardRepository } from './payments/repositories/card.repository';
import { PendingPaymentsRepository } from './payments/repositories/pending-payments.repository';
import { WalletRepository } from './payments/repositories/wallet.repository';
import { ApiCardRepository } from './payments/wire/api-card.repository';
import { ApiPendingPaymentsRepository } from './payments/wire/api-pending-payments.repository';
import { ApiWalletRepository } from './payments/wire/api-wallet.repository';
import { CampaignsRepository } from './promotions/repositories/campaigns.repository';
import { DiscountsRepository } from './promotions/repositories/discounts.repository';
import { KmvRepository } from './promotions/repositories/kmv.repository';
import { LocalNotificationRepository } from './promotions/repositories/local-notification.repository';
import { NotificationsRepository } from './promotions/repositories/notifications.repository';
import { ReferralRepository } from './promotions/repositories/referral.repository';
import { ApiCampaignsRepository } from './promotions/wire/api-campaigns.repository';
import { ApiDiscountsRepository } from './promotions/wire/api-discounts.repository';
import { ApiKmvRepository } from './promotions/wire/api-kmv.repository';
import { ApiNotificationsRepository } from './promotions/wire/api-notifications.repository';
import { ApiReferralRepository } from './promotions/wire/api-referral.repository';
import { NativeLocalNotificationRepository } from './promotions/wire/native-local-notification.repository';
import { FlashlightController } from './stays/repositories/flashlight-controller';
import { ScannerFlashlightController } from './stays/wire/scanner-flashlight-controller';
import { ZibPassRepository } from './subscription/repositories/zib-pass.repository';
import { ApiZibPassRepository } from './subscription/wire/api-zib-pass.repository';
import { LoadingController } from './ui/loading/loading-controller';
import { LoadingService } from './ui/loading/loading.service';
import { ToastController } from './ui/toast/toast-controller';
import { ToastService } from './ui/toast/toast.service';
import { VehicleDebtsRepository } from './vehicle-debts/repositories/vehicle-debts.repository';
import { ApiVehicleDebtsRepository } from './vehicle-debts/wire/api-vehicle-debts.repository';

/**
 * Every repository token and its implementation, in alphabetical order. With the provider "fake" the rows of
 * `stub-backend/fake-providers.ts` come after these and win.
 */
export const providerTable: Provider[] = [
  bind(AnalyticsRepository, environment.production ? FanOutAnalyticsRepository : NoopAnalyticsRepository),
  bind(AppVersionRepository, ApiAppVersionRepository),
  bind(AuthRepository, ApiAuthRepository),
  bind(CampaignsRepository, ApiCampaignsRepository),
  bind(CardRepository, ApiCardRepository),
  bind(DeviceRepository, ApiDeviceRepository),
  bind(DiscountsRepository, ApiDiscountsRepository),
  bind(ErrorHandle, ErrorHandleService),
  bind(ErrorLogRepository, ErrorManagementRepository),
  bind(FlashlightController, ScannerFlashlightController),
  bind(GeolocationRepository, ApiGeolocationRepository),
  bind(IdentityProvider, FirebaseIdentityProvider),
  bind(KmvRepository, ApiKmvRepository),
  bind(LoadingController, LoadingService),
  bind(LocalNotificationRepository, NativeLocalNotificationRepository),
  bind(NotificationsRepository, ApiNotificationsRepository),
  bind(ParkingRepository, ApiParkingRepository),
  bind(PendingPaymentsRepository, ApiPendingPaymentsRepository),
  bind(PhoneFiles, CapacitorPhoneFiles),
  bind(PlaceRepository, ApiPlaceRepository),
  bind(ReferralRepository, ApiReferralRepository),
  bind(RemoteCheckoutRepository, ApiRemoteCheckoutRepository),
  bind(RemoteConfig, FirebaseRemoteConfig),
  bind(SinglePaymentRepository, ApiSinglePaymentRepository),
  bind(SocketRepository, ApiSocketRepository),
  bind(StorageRepository, PreferencesStorageRepository),
  bind(TermsRepository, ApiTermsRepository),
  bind(ToastController, ToastService),
  bind(VantroAuthService, ApiVantroAuthService),
  bind(VehicleDebtsRepository, ApiVehicleDebtsRepository),
  bind(VehicleRepository, ApiVehicleRepository),
  bind(WalletRepository, ApiWalletRepository),
  bind(ZibPassRepository, ApiZibPassRepository),
];
