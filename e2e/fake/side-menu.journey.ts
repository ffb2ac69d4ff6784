/*
 * Opens the side menu from the home header and closes, drags and leaves it as a user would.
 * `openMenu` begins most journeys and returns once the menu is on the screen; `drag` sends real
 * touch events. Later tests take the network or the menu's script away to see what the header
 * still does.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';

const menuOf = (page: Page): ReturnType<Page['getByRole']> => page.getByRole('dialog', { name: 'Menu' });

async function openMenu(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Abrir menu' }).tap();
  // An element that has been slid off the screen still counts as visible to Playwright, so being
  // in the viewport is what tells an open menu from a closed one.
  await expect(menuOf(page)).toBeInViewport();
}

async function drag(page: Page, fromX: number, toX: number): Promise<void> {
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', x?: number): Promise<unknown> =>
    screen.send('Input.dispatchTouchEvent', { type, touchPoints: x === undefined ? [] : [{ x, y: 400 }] });
  await touch('touchStart', fromX);
  for (let step = 1; step <= 10; step++) {
    // Ten equal steps: from 280 to 100 the finger moves 18 pixels at a time, to 262, 244 and so on
    // down to 100.
    await touch('touchMove', fromX + ((toX - fromX) * step) / 10);
    await page.waitForTimeout(30); // a slow finger, not a flick
  }
  await page.waitForTimeout(150); // the finger rests: after a flick the browser swallows the tap that comes next
  await touch('touchEnd');
}

test('the side menu closes as a phone’s does, and gives the focus back', async ({ page }) => {
  await page.goto('/kit/header-home?as=driver');
  const address = page.url();
  const ways: Record<string, () => Promise<unknown>> = {
    'a drag': () => drag(page, 280, 100),
    'the back button': () => page.evaluate(() => document.dispatchEvent(new Event('backbutton'))),
    'the escape key': () => page.keyboard.press('Escape'),
    'a tap beside it': () => page.getByRole('button', { name: 'Fechar menu' }).tap(),
  };

  // All the ways run on the same page, so each must leave the menu closed and its button usable
  // for the next.
  for (const [way, close] of Object.entries(ways)) {
    await test.step(way, async () => {
      await openMenu(page);
      // The Tab lands on an entry of the menu only if opening it has moved the focus there.
      await page.keyboard.press('Tab');
      await expect(page.getByRole('button', { name: 'Tela inicial' })).toBeFocused();

      await close();
      await expect(menuOf(page)).not.toBeInViewport();
      await expect(page.getByRole('button', { name: 'Abrir menu' })).toBeFocused();
      expect(page.url()).toBe(address);
    });
  }

  await openMenu(page);
  // A drag of 50 pixels is too short to close the menu, which has to slide back to 0; the check
  // repeats until it has.
  await drag(page, 280, 230);
  await expect(menuOf(page)).toHaveJSProperty('offsetLeft', 0);
  await expect(page.getByRole('button', { name: 'Cupons' })).toBeInViewport({ ratio: 1 });
});

test('an entry leads to its page; back from there, the menu is closed and can be opened', async ({
  page,
}) => {
  await page.goto('/kit/header-home?as=driver');

  // The second time the page's code is loaded already, and it opens at once.
  for (const time of ['first', 'second']) {
    await test.step(time, async () => {
      await openMenu(page);
      await page.getByRole('button', { name: 'Cupons' }).tap();
      await expect(page).toHaveURL(/\/coupon$/);
      await expect(page.locator('app-side-bar [inert]'), 'the menu left behind is closed').toHaveCount(1);

      await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
      await expect(page).toHaveURL(/\/kit\/header-home/);
      await expect(menuOf(page)).not.toBeInViewport();
    });
  }
});

test('without a network the banner, not the page, keeps clear of the status bar', async ({
  page,
  context,
}) => {
  await page.goto('/kit/header-home');
  // Gives the page an inset of 40 pixels to keep clear of.
  await page.evaluate(() => document.documentElement.style.setProperty('--safe-area-inset-top', '40px'));
  const logo = page.getByRole('img', { name: 'Vantro' });
  const online = (await logo.boundingBox())!.y;
  // Must come before the network goes, since the menu is opened offline further down and its code
  // couldn't be fetched then.
  await expect(page.locator('app-side-bar'), 'a browser fetches the menu’s code late').toBeAttached();

  await context.setOffline(true);
  const banner = page.locator('app-offline-banner');
  await expect(banner).toBeVisible();
  const { height } = (await banner.boundingBox())!;
  // The page gives up its 40 pixels and the banner pushes it down by its own height: a logo at 56
  // under a banner 64 high moves to 56 - 40 + 64 = 80.
  expect((await logo.boundingBox())!.y).toBe(online - 40 + height);

  await page.getByRole('button', { name: 'Abrir menu' }).tap();
  await expect(page.getByRole('button', { name: 'Termos e políticas' })).toBeDisabled();
});

test('a menu whose code didn’t come opens with a later tap', async ({ page }) => {
  let isLost = true;
  // Finds the menu's script by a text it contains, whatever its file name. `isLost` is read at
  // each request, so clearing it later lets the next attempt through without a new route.
  await page.route('**/*.js', async (route) => {
    const response = await route.fetch();
    const isMenu = (await response.text()).includes('Fechar menu');
    await (isMenu && isLost ? route.abort() : route.fulfill({ response }));
  });
  await page.goto('/kit/header-home');
  await page.getByRole('button', { name: 'Abrir menu' }).tap();
  await expect(page.getByText('Não foi possível abrir.')).toBeVisible();

  isLost = false;
  await openMenu(page);
});

test('seven taps on the version reset the app once that is confirmed', async ({ page }) => {
  await page.goto('/kit/header-home');
  await openMenu(page);
  const version = page.getByRole('button', { name: 'Versão' });
  for (let taps = 0; taps < 7; taps++) await version.tap();

  // The wait begins before the tap; begun afterwards, it could miss a quick reload.
  const reloaded = page.waitForEvent('load');
  await page.getByRole('button', { name: 'OK' }).tap();
  await reloaded;
});
