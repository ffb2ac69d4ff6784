/*
 * Tests the greeting and the notification bell of the header. A shared helper puts a user in the
 * session, renders the header with its greeting on and waits until it is stable. The greeting rows
 * also fix the clock beforehand.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { User } from '../../../accounts/records/user';
import { SessionService } from '../../../core/session/session.service';
import { ConnectivityState } from '../../../core/store/connectivity-state';
import { AppBarWithMenuComponent } from './app-bar-with-menu.component';

describe('AppBarWithMenuComponent', () => {
  // Runs after a failed test too, so a fixed date can't leak into the next one.
  afterEach(() => vi.useRealTimers());

  async function open(user?: Partial<User>): Promise<ComponentFixture<AppBarWithMenuComponent>> {
    // No user stays undefined; a partial one becomes a real User, as the header calls its
    // getFirstName.
    TestBed.inject(SessionService).set('currentUser', user && new User(user));
    const fixture = TestBed.createComponent(AppBarWithMenuComponent);
    fixture.componentRef.setInput('showGreetingLabel', true);
    await fixture.whenStable();
    return fixture;
  }

  // The times sit at the edges of the greetings: 00:30 is still night, while 01:00, 12:00 and
  // 18:00 each start a new one. A nickname without a name gets no greeting.
  it.each([
    { time: '00:30', user: { name: 'MARIA SOUZA' }, greeting: 'Olá, Maria boa noite' },
    { time: '01:00', user: { name: 'Maria', nickname: 'ana íris' }, greeting: 'Olá, Ana Íris bom dia' },
    { time: '12:00', user: { name: 'Maria' }, greeting: 'Olá, Maria boa tarde' },
    { time: '18:00', user: { name: 'Maria' }, greeting: 'Olá, Maria boa noite' },
    { time: '18:00', user: { nickname: 'Ana' }, greeting: '' },
    { time: '18:00', user: undefined, greeting: '' },
  ])('greets $user at $time with "$greeting"', async ({ time, user, greeting }) => {
    // Set before the header exists, because it reads the clock on creation. Only Date is faked, so
    // real timers still let the fixture settle.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(`2027-01-04T${time}`) });
    const { nativeElement } = await open(user);
    const lines: HTMLElement[] = [...nativeElement.querySelectorAll('p > span')];
    expect(lines.map((line) => line.textContent.trim()).join(' ')).toBe(greeting);
  });

  it('opens the notifications from its bell, which only users have, and only with a network', async () => {
    const bellOf = ({ nativeElement }: ComponentFixture<unknown>): HTMLElement | null =>
      nativeElement.querySelector('[aria-label^="Notificações"]');
    const navigate = vi.spyOn(TestBed.inject(NavController), 'navigateForward').mockResolvedValue(true);
    expect(bellOf(await open())).toBeNull();

    const bell = bellOf(await open({ name: 'Maria' }));
    // Goes offline after the bell is drawn: the tap itself must look at the network.
    TestBed.inject(ConnectivityState).set('isConnected', false);
    bell?.click();
    expect(navigate).not.toHaveBeenCalled();

    TestBed.inject(ConnectivityState).set('isConnected', true);
    bell?.click();
    expect(navigate).toHaveBeenCalledExactlyOnceWith('notification');
  });
});
