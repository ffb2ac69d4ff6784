/*
 * Feeds push messages to `PushRouting` and checks where they lead. The app's real routes are
 * provided, so page addresses are judged against them, while the router's two navigation methods
 * are replaced by spies and nothing really opens. `byUrl` sees inner routes and `byCommands` sees
 * the pages opened by name. The current address comes from `showing`, which decides whether a
 * route opens now or waits in `RouteRedirectService`.
 */
import { TestBed } from '@angular/core/testing';
import { Router, provideRouter } from '@angular/router';
import { appRoutes } from './app.routes';
import { WebPage } from './core/device/web-page';
import { RouteRedirectService } from './core/routes/route-redirect.service';
import { StorageRepository } from './core/storage/storage.repository';
import { PushRouting } from './push-routing';

describe('PushRouting', () => {
  const openPage = vi.fn(async () => undefined);
  let push: PushRouting;
  let router: Router;
  let redirect: RouteRedirectService;
  let byUrl: ReturnType<typeof vi.spyOn>;
  let byCommands: ReturnType<typeof vi.spyOn>;

  // `url` is a getter on the router, so it has to be spied on as one. As navigation is mocked, the
  // address changes only through this helper.
  const showing = (url: string): void => {
    vi.spyOn(router, 'url', 'get').mockReturnValue(url);
  };

  beforeEach(() => {
    // This spy is created once for the whole suite, so its calls would otherwise add up from test
    // to test.
    openPage.mockClear();
    TestBed.configureTestingModule({
      providers: [provideRouter(appRoutes), { provide: WebPage, useValue: { open: openPage } }],
    });
    push = TestBed.inject(PushRouting);
    router = TestBed.inject(Router);
    redirect = TestBed.inject(RouteRedirectService);
    byUrl = vi.spyOn(router, 'navigateByUrl').mockResolvedValue(true);
    byCommands = vi.spyOn(router, 'navigate').mockResolvedValue(true);
    showing('/home-main');
  });

  // The second message must leave the count of `byUrl` at one: its route is stored instead. The
  // query on the splash address shows that it is recognised with parameters too.
  it('opens a page of the app with its query, and leaves it to the splash page while that one shows', async () => {
    await push.processPush({ data: { inner_route: 'parking-list?term=sul' } });
    expect(byUrl).toHaveBeenCalledExactlyOnceWith('parking-list?term=sul');

    showing('/splash-screen-v2?utm=1');
    await push.processPush({ data: { inner_route: 'help' } });
    expect(byUrl).toHaveBeenCalledOnce();
    expect(redirect.route).toMatchObject({ url: ['help'], isInnerRoute: true, loginRequired: false });
  });

  // None of these is a page of the app, so each must be neither opened nor kept for later.
  it.each([
    'https://evil.example',
    '//evil.example',
    '/\\evil.example',
    'no-such-page',
    'javascript:alert(1)',
  ])('ignores the inner route %s', async (inner_route) => {
    await push.processPush({ data: { inner_route } });
    expect(byUrl).not.toHaveBeenCalled();
    expect(redirect.hasRoute).toBe(false);
  });

  // Nobody is signed in here, so the address goes to the storage and the sign-in page opens in its
  // place. The `undefined` is the options argument, which `open` passes on even when it has none.
  it('asks for the sign-in first, and keeps where to go after it', async () => {
    await push.processPush({ data: { inner_route: 'card-list', login_required: 'true' } });

    expect((await TestBed.inject(StorageRepository).getStorage('postLoginRedirect')).extract()).toBe(
      'card-list',
    );
    expect(byCommands).toHaveBeenCalledExactlyOnceWith(['auth-sign-in'], undefined);
  });

  it.each([
    ['https://vantro.example/oferta', 1],
    ['javascript:alert(1)//https://x', 0],
    ['file:///etc/passwd#http://', 0],
    ['', 0],
  ])('opens the web page %s: %i time(s)', async (open_url, times) => {
    await push.processPush({ data: { open_url } });
    expect(openPage).toHaveBeenCalledTimes(times);
  });

  // Sends the ids once as JSON text and once as a ready object, as both forms are accepted. The
  // third action has no entry in the table, so three messages give two navigations.
  it('runs an action with the ids of its message', async () => {
    const additionalInfo = JSON.stringify({ stayId: '9', remoteCheckOutId: '4' });
    const data = { notification_type: 'action', additionalInfo };
    await push.processPush({ data: { ...data, action: '[remote_checkout]_confirm_cs_checkout' } });
    await push.processPush({ data: { ...data, action: 'open_park', additionalInfo: { parkId: '213' } } });
    await push.processPush({ data: { ...data, action: 'unheard of' } });

    expect(byCommands.mock.calls).toEqual([
      [
        ['remote-check-out'],
        {
          replaceUrl: true,
          queryParams: { isConfirmation: true, stayIdToRequest: '9', remoteCheckOutId: '4' },
        },
      ],
      [['home-main'], { queryParams: { parkId: '213' } }],
    ]);
  });

  // The ids can't be read, so the message stops before its action is looked up, and `processPush`
  // still resolves.
  it('survives a message with broken JSON', async () => {
    const data = { notification_type: 'action', action: 'open_park', additionalInfo: '{"parkId": ' };
    await push.processPush({ data });
    expect(byCommands).not.toHaveBeenCalled();
  });
});
