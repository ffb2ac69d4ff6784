/*
 * Follows one driver through an online refresh, a start without a network and the return of the
 * connection, checking at each stage whether the plan is still granted.
 */
import { TestBed } from '@angular/core/testing';
import { User } from '../../accounts/records/user';
import { Just } from '../../core/either/maybe';
import { SessionService } from '../../core/session/session.service';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SubscriptionInfo } from '../../subscription/records/subscription-info';
import { ZibPassStateService } from '../../subscription/stores/zib-pass-state.service';
import { HomeRefreshService } from './home-refresh.service';

describe('HomeRefreshService', () => {
  it('keeps a driver’s plan while there is no network, as it was last seen', async () => {
    const home = TestBed.inject(HomeRefreshService);
    const connectivity = TestBed.inject(ConnectivityState);
    const zibPass = TestBed.inject(ZibPassStateService);
    TestBed.inject(SessionService).set('currentUser', new User({ id: '7', document: '52998224725' }));
    zibPass.set('subscriptionInfo', Just({ status: 'active' } as SubscriptionInfo));
    // Online and with a document on the user, this pass writes the flag that the offline part
    // relies on.
    await home.refreshViewBusinessState();

    zibPass.clear(); // a start without a network
    connectivity.set('isConnected', false);
    await home.applyOfflineZibPassFlag();
    expect(zibPass.hasZibPass()).toBe(true);
    // Offline the refresh skips that write, so the stored flag stays as it was.
    await home.refreshViewBusinessState();
    expect((await TestBed.inject(StorageRepository).getStorage('isZibPassUser')).extract()).toBe(true);

    // Back online the forced flag is lifted, and the cleared subscription grants nothing.
    connectivity.set('isConnected', true);
    await home.applyOfflineZibPassFlag();
    expect(zibPass.hasZibPass()).toBe(false);
  });
});
