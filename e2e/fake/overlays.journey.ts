/*
 * Opens sheets, modals, dialogs, popovers, coachmarks and toasts on their kit pages and closes
 * them in the ways a user can. Two helpers press back, one through the browser's history and one
 * through the phone's event, because an overlay has to answer both. After a closing, the tests
 * look at what is left: the overlays below, the focus and the address.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Only dispatches the event on the document. The browser doesn't navigate on it by itself, so
 * whatever happens next is the app's doing.
 */
const pressPhoneBackButton = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
/** When an overlay takes the press, no page comes that `goBack` could wait for. */
const pressBrowserBackButton = (page: Page) => page.goBack({ timeout: 500 }).catch(() => undefined);

for (const browser of ['new', 'old']) {
  test(`a sheet keeps the focus, and the back button closes the topmost one: ${browser} browser`, async ({
    page,
  }) => {
    // An init script runs before the page's own scripts at every load, so the app starts in a
    // browser without `window.navigation`.
    if (browser === 'old') await page.addInitScript(() => Reflect.deleteProperty(window, 'navigation'));
    await page.goto('/kit');
    await page.getByRole('link', { name: 'Bottom sheet' }).tap();
    const sheets = page.locator('app-vantro-bottom-sheet');
    await button(page, 'Curta').tap();
    await expect(sheets.getByRole('dialog')).toBeFocused();
    await button(page, 'Abrir outra por cima').tap();
    await expect(sheets).toHaveCount(2);
    await expect(sheets.last().getByRole('dialog')).toBeFocused();

    const buttons = sheets.last().getByRole('button');
    // The dialog itself has the focus at first, so one Tab reaches the first button and a second
    // Tab the last.
    for (const next of [buttons.first(), buttons.last()]) {
      await page.keyboard.press('Tab');
      await expect(next).toBeFocused();
    }
    await page.keyboard.press('Tab'); // out to the browser, past the page and the sheet below
    await page.keyboard.press('Tab');
    await expect(buttons.first()).toBeFocused();

    await pressBrowserBackButton(page);
    await expect(sheets).toHaveCount(1);
    await expect(button(page, 'Abrir outra por cima')).toBeFocused();
    await pressPhoneBackButton(page);
    await expect(sheets).toHaveCount(0);
    await expect(button(page, 'Curta')).toBeFocused();
    // Two presses have closed two sheets and the address is still that of the sheets' page; only
    // the third press leaves it.
    await expect(page).toHaveURL(/bottom-sheet$/);
    await pressBrowserBackButton(page);
    await expect(page).toHaveURL(/kit$/);
  });
}

test('a modal is dragged away past half of its height, and not before', async ({ page }) => {
  await page.goto('/kit/modal');
  await button(page, 'Curto').tap();
  const panel = page.getByRole('dialog');
  const bottom = async (): Promise<number> => {
    const { y, height } = (await panel.boundingBox())!;
    return y + height;
  };
  // At precision 0 the lower edge may be off by less than half a pixel. Polling gives the panel
  // time to finish moving.
  const restsInPlace = (): Promise<void> => expect.poll(bottom).toBeCloseTo(844, 0);
  await restsInPlace();
  const { height } = (await panel.boundingBox())!;
  const header = (await page.locator('.header-modal').boundingBox())!;
  // Playwright's touchscreen can only tap, so the drag is sent as single touch events over the
  // browser's debugging protocol.
  const touch = await page.context().newCDPSession(page);
  const drag = async (distance: number): Promise<void> => {
    const at = (y: number) => ({ touchPoints: [{ x: 100, y: header.y + 20 + y }] });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', ...at(0) });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', ...at(distance / 2) });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchMove', ...at(distance) });
    await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };

  // With a panel 400 high, a drag of 198 must spring back and one of 201 must dismiss. The drag of
  // 0 is a touch that never moves, made after a drag that was given up.
  for (const tooShort of [height / 2 - 2, 0]) {
    await drag(tooShort);
    await restsInPlace();
  }
  await drag(height / 2 + 1);
  await expect(panel).toHaveCount(0);
});

test('a modal that can’t be dismissed answers the back button only', async ({ page }) => {
  await page.goto('/kit/modal');
  const panel = page.getByRole('dialog');

  await button(page, 'Longo').tap();
  // Shows first that this tap closes an ordinary modal; otherwise its having no effect on the next
  // one would prove nothing.
  await page.touchscreen.tap(195, 20);
  await expect(panel).toHaveCount(0);

  await button(page, 'canDismiss false').tap();
  await page.touchscreen.tap(195, 20);
  await expect(panel).toBeVisible();
  await pressPhoneBackButton(page);
  await expect(panel).toHaveCount(0);
});

test('the dialog gives way to another, and the back button closes it', async ({ page }) => {
  await page.goto('/kit/dialog');
  await button(page, 'Ilustração e botões').tap();
  await button(page, 'Trocar de diálogo').tap();
  // The locator has to match a single element here, so two dialogs open at once would fail the
  // test.
  await expect(page.getByRole('dialog')).toContainText('Você economizou R$ 12,90');
  await expect(page.getByRole('dialog')).not.toContainText('Indique');

  await pressPhoneBackButton(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page).toHaveURL(/dialog$/);
});

test('a page takes its popover along, and the next page can open one', async ({ page }) => {
  await page.goto('/kit');
  await page.getByRole('link', { name: 'Popover' }).tap();
  await button(page, 'Encerrar estadia').tap();
  await expect(page.locator('#popover')).toBeVisible();

  // Unlike with a sheet, one press both leaves the page and removes the popover.
  await pressPhoneBackButton(page);
  await expect(page).toHaveURL(/kit$/);
  await expect(page.locator('app-popover')).toHaveCount(0);
  await page.getByRole('link', { name: 'Popover' }).tap();
  await button(page, 'Encerrar estadia').tap();
  await button(page, 'Não mostrar mais').tap();
  await expect(page.locator('app-popover')).toHaveCount(0);
});

test('a coachmark shows its element as it is: what Ionic draws, placeholders and canvases', async ({
  page,
}) => {
  await page.goto('/kit/coachmark');
  const litBox = page.locator('#coachmark-highlight-shell');

  await button(page, 'Campo de busca').tap();
  await expect(litBox.locator('input')).toHaveAttribute('placeholder', 'Buscar estacionamento');
  await page.touchscreen.tap(195, 800);
  await expect(litBox).toHaveCount(0);

  await button(page, 'QR Code').tap();
  // Runs inside the page. An untouched canvas reads as zeros throughout, so one value above zero
  // shows that something was drawn. A cloned canvas element comes without its picture, which is
  // why finding the element isn't enough.
  const isPainted = (canvas: HTMLCanvasElement): boolean =>
    canvas
      .getContext('2d')!
      .getImageData(0, 0, 120, 120)
      .data.some((value) => value > 0);
  await expect.poll(() => litBox.locator('canvas').evaluate(isPainted)).toBe(true);
});

test('a toast has its icons also when the network has just gone', async ({ page, context }) => {
  await page.goto('/kit/toast');
  await expect(button(page, 'Aviso com ação')).toBeVisible();
  // The page has shown its button by now. From here on nothing can be fetched, so both icons must
  // come from what is already loaded.
  await context.setOffline(true);
  await button(page, 'Aviso com ação').tap();
  await expect(page.locator('ion-toast ion-icon svg path')).toHaveCount(2);
});
