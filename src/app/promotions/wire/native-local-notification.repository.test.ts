import { TestBed } from '@angular/core/testing';
import { LocalNotificationId } from '../records/local-notification-id';
import { NativeLocalNotificationRepository } from './native-local-notification.repository';

/** What a browser shows, on which the phone's service falls back. */
class ShownNotification extends EventTarget {
  static permission = 'granted';
  static shown: ShownNotification[] = [];
  static requestPermission = vi.fn();

  readonly tag: string;
  readonly close = vi.fn();

  constructor(
    readonly title: string,
    { tag }: { tag: string },
  ) {
    super();
    this.tag = tag;
    // The plugin creates the object itself, so this list is how a test gets hold of it.
    ShownNotification.shown.push(this);
  }
}

describe('A notification of the app’s own', () => {
  const id = LocalNotificationId.OFFLINE_CHECKIN;
  let notifications: NativeLocalNotificationRepository;

  beforeEach(() => {
    vi.stubGlobal('Notification', ShownNotification);
    notifications = TestBed.inject(NativeLocalNotificationRepository);
  });

  afterEach(() => vi.unstubAllGlobals());

  // Denied comes first, while the list is still empty. The id then arrives as the text '1000' in
  // the tag, and `cancel` has to reach that same object to close it.
  it('is shown to those who allow it, without asking anybody, and taken back', async () => {
    ShownNotification.permission = 'denied';
    await notifications.schedule('Importante!', '', id);
    expect(ShownNotification.shown).toEqual([]);

    ShownNotification.permission = 'granted';
    await notifications.schedule('Importante!', '', id);
    const [shown] = ShownNotification.shown;
    expect([shown?.title, shown?.tag]).toEqual(['Importante!', '1000']);
    expect(ShownNotification.requestPermission).not.toHaveBeenCalled();

    await notifications.cancel(id);
    expect(shown?.close).toHaveBeenCalledOnce();
  });

  // Without the global, `schedule` ends at its permission check and `cancel` still resolves.
  it('is left out where there are none', async () => {
    vi.stubGlobal('Notification', undefined);
    await notifications.schedule('Importante!', '', id);
    await expect(notifications.cancel(id)).resolves.toBeUndefined();
  });
});
