/*
 * Checks the side menu as a user meets it: which entries are drawn, how it greets, and what a tap
 * leads to. Each test sets up the session, flags or connectivity through the injected services,
 * opens the menu and works on its buttons by their text. Alerts appear in the document rather than
 * in the component, so they are looked up there.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { User } from '../../../accounts/records/user';
import { AnalyticsRepository } from '../../../core/analytics/analytics.repository';
import { Just } from '../../../core/either/maybe';
import { SessionService } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { FakeRemoteConfig } from '../../../stub-backend/core/fake-remote-config';
import { SubscriptionInfo } from '../../../subscription/records/subscription-info';
import { ZibPassStateService } from '../../../subscription/stores/zib-pass-state.service';
import { ToastController } from '../../toast/toast-controller';
import { SideBarComponent } from './side-bar.component';

/**
 * In capitals on purpose: the greeting is expected to fix the case.
 */
const driver = new User({ id: '1', name: 'ÁUREA LIMA' });

async function open(user?: User): Promise<ComponentFixture<SideBarComponent>> {
  // The session is set before the component is created, so the menu is drawn for this user from
  // the start. Undefined stands for a guest.
  TestBed.inject(SessionService).set('currentUser', user);
  const fixture = TestBed.createComponent(SideBarComponent);
  fixture.componentRef.setInput('menuOpened', true);
  await fixture.whenStable();
  return fixture;
}

/** The entries, with a line for each divider. */
function entries({ nativeElement }: ComponentFixture<unknown>): string[] {
  const drawn: HTMLElement[] = [...nativeElement.querySelectorAll('app-menu-item, app-divider')];
  // A divider has no text and becomes a dash, which lets one list check both the entries and their
  // grouping.
  return drawn.map((element) => element.textContent.trim() || '—');
}

function tap({ nativeElement }: ComponentFixture<unknown>, text: string): void {
  const buttons: HTMLElement[] = [...nativeElement.querySelectorAll('button')];
  // Takes the first button that contains the text. If there is none, the click throws and the test
  // fails at once.
  buttons.find((button) => button.textContent.includes(text))!.click();
}

describe('SideBarComponent', () => {
  // Alerts are attached outside the fixture and could outlive it; one left behind would be found
  // by the next test's query.
  afterEach(() => document.querySelectorAll('ion-alert').forEach((alert) => alert.remove()));

  it('shows each user the entries that are for them', async () => {
    const flags = TestBed.inject(FakeRemoteConfig).values;
    const forGuests = ['Tela inicial', '—', 'Ajuda', 'Termos e políticas', '—', 'Fazer login'];
    // The guest's menu is compared in full, so an additional entry or a different order fails
    // here. For drivers just the telling entries are checked.
    expect(entries(await open())).toEqual(forGuests);

    const forDrivers = entries(await open(driver));
    expect(forDrivers).toEqual(expect.arrayContaining(['Gerenciar notificações', 'Pagar Ticket', 'Sair']));
    for (const absent of ['Fazer login', 'Indicar estacionamento', 'Avaliar o aplicativo']) {
      expect(forDrivers).not.toContain(absent);
    }

    // Flag values are strings, as in remote config, and are changed between two openings, so the
    // second menu is a new one.
    flags.set('featureManageNotificationsEnabled', 'false');
    // This flag works the other way round: the entry for indicating a car park is missing at first
    // and appears once the flag is "false".
    flags.set('featureparkingIndicationBannerEnabled', 'false');
    const withOtherFlags = entries(await open(driver));
    expect(withOtherFlags).not.toContain('Gerenciar notificações');
    expect(withOtherFlags).toContain('Indicar estacionamento');
  });

  // A name is cut to its first word, "ÁUREA LIMA" to "Áurea", while a nickname is kept whole. Both
  // get capitals at the start of each word, accented letters included.
  it.each([
    { user: undefined, greeting: 'Olá!' },
    { user: driver, greeting: 'Olá, Áurea' },
    { user: new User({ ...driver, nickname: 'zé ÂNGELO' }), greeting: 'Olá, Zé Ângelo' },
  ])('greets with "$greeting"', async ({ user, greeting }) => {
    const { nativeElement } = await open(user);
    expect(nativeElement.querySelector('h2').textContent.trim()).toBe(greeting);
  });

  it('offers nothing but signing out without a network', async () => {
    const menu = await open(driver);
    // The network goes away after the menu was drawn, so the open menu has to react to the change.
    TestBed.inject(ConnectivityState).set('isConnected', false);
    await menu.whenStable();
    const track = vi.spyOn(TestBed.inject(AnalyticsRepository), 'trackEvent');

    tap(menu, 'Cupons');
    expect(track).not.toHaveBeenCalled();
    tap(menu, 'Sair');
    await vi.waitFor(() => expect(document.querySelector('ion-alert')?.header).toBe('Fazer logout?'));
    // Exactly one event in total also shows that the earlier tap on "Cupons" wasn't tracked late.
    expect(track).toHaveBeenCalledExactlyOnceWith('[home]_click_menu_item', { item: 'signOut' });
  });

  // What matters is whether a plan is known at all: an inactive, paused one leads to the same page
  // as an active one.
  it.each([
    { plan: undefined, page: 'zibpass-details' },
    { plan: { status: 'inactive', paused: true }, page: 'vantro-pass-subscription-central' },
    { plan: { status: 'active', paused: false }, page: 'vantro-pass-subscription-central' },
  ])('leads from the plan’s entry to $page: $plan', async ({ plan, page }) => {
    const menu = await open(driver);
    // Set after the menu was opened but before the tap, so the tap has to go by the current state.
    // Without a plan the store is left as it is.
    if (plan) TestBed.inject(ZibPassStateService).set('subscriptionInfo', Just(plan as SubscriptionInfo));
    const navigate = vi.spyOn(TestBed.inject(Router), 'navigate').mockResolvedValue(true);

    tap(menu, 'Assinatura zibPass');
    await vi.waitFor(() => expect(navigate).toHaveBeenCalledWith(['/', page]));
  });

  it('resets the app after seven taps on its version, also for who can’t be signed out', async () => {
    const warn = vi.spyOn(TestBed.inject(ToastController), 'showWarningMessage').mockResolvedValue();
    const clear = vi.spyOn(TestBed.inject(StorageRepository), 'clearAllCache');
    // Makes signing out fail, to show that the storage is cleared all the same.
    vi.spyOn(TestBed.inject(SessionService), 'signOut').mockRejectedValue(new Error('offline'));
    const menu = await open(driver);

    // The taps follow each other without a wait, so each has to be counted before the work of the
    // one before is done.
    for (let taps = 1; taps <= 7; taps++) tap(menu, 'Versão');
    // Until the alert is there, the query yields null and the click throws, which makes waitFor
    // try again. The first button is the one that confirms.
    await vi.waitFor(() => document.querySelector<HTMLElement>('ion-alert .alert-button')!.click());
    await vi.waitFor(() => expect(clear).toHaveBeenCalled());
    // Taps 3 to 6 warn, with 4 to 1 left; the first two stay silent and the seventh asks instead.
    // The last warning uses the singular.
    expect(warn.mock.calls.flat()).toEqual([
      'Mais 4 toques para o reset do app',
      'Mais 3 toques para o reset do app',
      'Mais 2 toques para o reset do app',
      'Mais 1 toque para o reset do app',
    ]);
  });
});
