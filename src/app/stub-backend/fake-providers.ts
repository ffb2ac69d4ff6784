import { Provider } from '@angular/core';
import { AuthRepository } from '../accounts/repositories/auth.repository';
import { VantroAuthService } from '../accounts/repositories/vantro-auth.service';
import { VehicleRepository } from '../accounts/repositories/vehicle.repository';
import { ExtractRepository } from '../checkout/repositories/extract.repository';
import { RemoteCheckoutRepository } from '../checkout/repositories/remote-checkout.repository';
import { IdentityProvider } from '../core/identity/identity-provider';
import { bind } from '../core/injector/bind';
import { RemoteConfig } from '../core/remote-config/remote-config';
import { SocketRepository } from '../core/socket/socket.repository';
import { StorageRepository } from '../core/storage/storage.repository';
import { AppVersionRepository } from '../entry/repositories/app-version.repository';
import { DeviceRepository } from '../entry/repositories/device.repository';
import { TermsRepository } from '../entry/repositories/terms.repository';
import { GeolocationRepository } from '../parks/repositories/geolocation.repository';
import { ParkingRepository } from '../parks/repositories/parking.repository';
import { PlaceRepository } from '../parks/repositories/place.repository';
import { SinglePaymentRepository } from '../pay-per-stay/repositories/single-payment.repository';
import { CardRepository } from '../payments/repositories/card.repository';
import { PendingPaymentsRepository } from '../payments/repositories/pending-payments.repository';
import { PixRepository } from '../payments/repositories/pix.repository';
import { WalletRepository } from '../payments/repositories/wallet.repository';
import { CampaignsRepository } from '../promotions/repositories/campaigns.repository';
import { DiscountsRepository } from '../promotions/repositories/discounts.repository';
import { KmvRepository } from '../promotions/repositories/kmv.repository';
import { NotificationsRepository } from '../promotions/repositories/notifications.repository';
import { ReferralRepository } from '../promotions/repositories/referral.repository';
import { FlashlightController } from '../stays/repositories/flashlight-controller';
import { QrScanRepository } from '../stays/repositories/qr-scan.repository';
import { ZibPassRepository } from '../subscription/repositories/zib-pass.repository';
import { VehicleDebtsRepository } from '../vehicle-debts/repositories/vehicle-debts.repository';
import { FakeAuthRepository } from './accounts/fake-auth.repository';
import { FakeIdentityProvider } from './accounts/fake-identity.provider';
import { FakeVantroAuthService } from './accounts/fake-vantro-auth.service';
import { FakeVehicleRepository } from './accounts/fake-vehicle.repository';
import { FakeExtractRepository } from './checkout/fake-extract.repository';
import { FakeRemoteCheckoutRepository } from './checkout/fake-remote-checkout.repository';
import { FakeRemoteConfig } from './core/fake-remote-config';
import { FakeSocketRepository } from './core/fake-socket.repository';
import { FakeAppVersionRepository } from './entry/fake-app-version.repository';
import { FakeDeviceRepository } from './entry/fake-device.repository';
import { FakeTermsRepository } from './entry/fake-terms.repository';
import { FakeGeolocationRepository } from './parks/fake-geolocation.repository';
import { FakeParkingRepository } from './parks/fake-parking.repository';
import { FakePlaceRepository } from './parks/fake-place.repository';
import { FakeSinglePaymentRepository } from './pay-per-stay/fake-single-payment.repository';
import { FakeCardRepository } from './payments/fake-card.repository';
import { FakePendingPaymentsRepository } from './payments/fake-pending-payments.repository';
import { FakePixRepository } from './payments/fake-pix.repository';
import { FakeWalletRepository } from './payments/fake-wallet.repository';
import { FakeCampaignsRepository } from './promotions/fake-campaigns.repository';
import { FakeDiscountsRepository } from './promotions/fake-discounts.repository';
import { FakeKmvRepository } from './promotions/fake-kmv.repository';
import { FakeNotificationsRepository } from './promotions/fake-notifications.repository';
import { FakeReferralRepository } from './promotions/fake-referral.repository';
import { FakeFlashlightController } from './stays/fake-flashlight-controller';
import { FakeQrScanRepository } from './stays/fake-qr-scan.repository';
import { InMemoryStorageRepository } from './storage/in-memory-storage.repository';
import { FakeZibPassRepository } from './subscription/fake-zib-pass.repository';
import { FakeVehicleDebtsRepository } from './vehicle-debts/fake-vehicle-debts.repository';

/** The app without a backend: these rows win over those of the provider table. In alphabetical order. */
export const fakeProviders: Provider[] = [
  bind(AppVersionRepository, FakeAppVersionRepository),
  bind(AuthRepository, FakeAuthRepository),
  bind(CampaignsRepository, FakeCampaignsRepository),
  bind(CardRepository, FakeCardRepository),
  bind(DeviceRepository, FakeDeviceRepository),
  bind(DiscountsRepository, FakeDiscountsRepository),
  bind(ExtractRepository, FakeExtractRepository),
  bind(FlashlightController, FakeFlashlightController),
  bind(GeolocationRepository, FakeGeolocationRepository),
  bind(IdentityProvider, FakeIdentityProvider),
  bind(KmvRepository, FakeKmvRepository),
  bind(NotificationsRepository, FakeNotificationsRepository),
  bind(ParkingRepository, FakeParkingRepository),
  bind(PendingPaymentsRepository, FakePendingPaymentsRepository),
  bind(PixRepository, FakePixRepository),
  bind(PlaceRepository, FakePlaceRepository),
  bind(QrScanRepository, FakeQrScanRepository),
  bind(ReferralRepository, FakeReferralRepository),
  bind(RemoteCheckoutRepository, FakeRemoteCheckoutRepository),
  bind(RemoteConfig, FakeRemoteConfig),
  bind(SinglePaymentRepository, FakeSinglePaymentRepository),
  bind(SocketRepository, FakeSocketRepository),
  bind(StorageRepository, InMemoryStorageRepository),
  bind(TermsRepository, FakeTermsRepository),
  bind(VantroAuthService, FakeVantroAuthService),
  bind(VehicleDebtsRepository, FakeVehicleDebtsRepository),
  bind(VehicleRepository, FakeVehicleRepository),
  bind(WalletRepository, FakeWalletRepository),
  bind(ZibPassRepository, FakeZibPassRepository),
];
