/*
 * Checks that the success page fixes its offline notice at opening, and that its button leads home
 * unless the page is given another. `open` builds the page with a replaced connection and
 * navigation. Both replacements are shared by the tests, so calls to `navigateRoot` add up across
 * them.
 */
import { signal } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { NavController } from '@ionic/angular/nav-controller';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { SuccessPageDsComponent } from './success-page-ds.component';

describe('SuccessPageDsComponent', () => {
  const isConnected = signal(true);
  const navigateRoot = vi.fn();

  async function open(inputs: Record<string, unknown> = {}): Promise<HTMLElement> {
    TestBed.configureTestingModule({
      providers: [
        { provide: ConnectivityState, useValue: { isConnected } },
        { provide: NavController, useValue: { navigateRoot } },
      ],
    });
    const fixture = TestBed.createComponent(SuccessPageDsComponent);
    // The default title comes first, so `inputs` can override it; the component requires one
    // before its first render.
    for (const [name, value] of Object.entries({ title: 'Pronto', ...inputs }))
      fixture.componentRef.setInput(name, value);
    await fixture.whenStable();
    return fixture.nativeElement;
  }

  it.each([
    ['shows', false, true],
    ['does not show', true, false],
  ])('%s the notice when the phone was offline: %s', async (_, connected, isShown) => {
    isConnected.set(connected);
    const page = await open({ noConnectivityMessage: 'Será sincronizada' });
    // The connection flips after the opening, and the text must not follow: a page opened offline
    // still shows the notice once online.
    isConnected.set(!connected);
    TestBed.tick();
    expect(page.textContent!.includes('Será sincronizada')).toBe(isShown);
  });

  it("leads home, or runs the page's own button", async () => {
    const tap = (page: HTMLElement): void => page.querySelector('ion-button')!.click();
    tap(await open());
    expect(navigateRoot).toHaveBeenCalledWith('home-main');

    // TestBed refuses a new configuration once a component has been created, and `open` configures
    // it each time.
    TestBed.resetTestingModule();
    const onClick = vi.fn();
    tap(await open({ button: { label: 'Voltar', onClick } }));
    expect(onClick).toHaveBeenCalledOnce();
    // Still the one call from the first tap: the page's own handler replaces the way home.
    expect(navigateRoot).toHaveBeenCalledOnce();
  });
});
