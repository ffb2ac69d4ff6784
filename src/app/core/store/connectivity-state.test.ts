import { TestBed } from '@angular/core/testing';
import { AppLifecycle } from '../device/app-lifecycle';
import { NetworkStatus, PhoneNetwork } from '../device/phone-network';
import { ConnectivityState } from './connectivity-state';
import { OfflineStay } from './offline-stay.port';

const ONLINE: NetworkStatus = { connected: true, connectionType: 'wifi' };
const OFFLINE: NetworkStatus = { connected: false, connectionType: 'none' };

describe('ConnectivityState', () => {
  const getStatus = vi.fn(async () => ONLINE);
  const stay = {
    replay: vi.fn(),
    cancelReminder: vi.fn(async () => undefined),
  };
  let report: (status: NetworkStatus) => void;
  let comeToFront: () => void;

  // Injecting builds the store, whose constructor registers both listeners before its first await;
  // `report` and `comeToFront` can be called as soon as this returns.
  const start = (): ConnectivityState => {
    TestBed.configureTestingModule({
      providers: [
        { provide: AppLifecycle, useValue: { onActive: (listener: () => void) => (comeToFront = listener) } },
        { provide: OfflineStay, useValue: stay },
        {
          provide: PhoneNetwork,
          useValue: { getStatus, onChange: (listener: typeof report) => (report = listener) },
        },
      ],
    });
    return TestBed.inject(ConnectivityState);
  };

  beforeEach(() => {
    // Forgets the calls but keeps getStatus answering. The store chains a catch on what replay
    // returns, so replay must give a promise.
    vi.clearAllMocks();
    stay.replay.mockResolvedValue(undefined);
  });

  it('is online again only once what was done offline has been sent', async () => {
    const connectivity = start();
    // Applied at once, as going offline waits for no replay. It also outdates the status query
    // still open from the start, whose answer is then dropped.
    report(OFFLINE);
    expect(connectivity.isConnected()).toBe(false);

    let finishReplay: (error: Error) => void = () => undefined;
    stay.replay.mockReturnValueOnce(new Promise((_, reject) => (finishReplay = reject)));
    report(ONLINE);
    await Promise.resolve();
    expect(connectivity.isConnected()).toBe(false);

    // The store swallows the refusal, so a failed replay doesn't keep the app offline.
    finishReplay(new Error('refused; stays stored for the next time'));
    await vi.waitFor(() => expect(connectivity.isConnected()).toBe(true));
    expect(stay.cancelReminder).toHaveBeenCalled();
  });

  it('keeps the newest status when an older replay ends after it', async () => {
    let finishReplay: () => void = () => undefined;
    stay.replay.mockReturnValueOnce(new Promise<void>((resolve) => (finishReplay = resolve)));
    const connectivity = start();
    // The start's own query has answered online and now hangs in its replay.
    await vi.waitFor(() => expect(stay.replay).toHaveBeenCalled());

    report(OFFLINE);
    finishReplay();
    // Only an online status cancels the reminder, and does so last. Once this is seen, the older
    // status has passed the point where it could have overwritten the newer one.
    await vi.waitFor(() => expect(stay.cancelReminder).toHaveBeenCalled());

    expect(connectivity.isConnected()).toBe(false);
    expect(connectivity.connectionType()).toBe('none');
  });

  it('sends and refreshes again each time the app comes to the front', async () => {
    const refresh = vi.fn();
    start().onStatus(refresh);
    await vi.waitFor(() => expect(refresh).toHaveBeenCalledTimes(1));
    comeToFront();
    await vi.waitFor(() => expect(refresh).toHaveBeenCalledTimes(2));
    expect(stay.replay).toHaveBeenCalledTimes(2);
  });
});
