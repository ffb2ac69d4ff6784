/*
 * Plays a driver's use of the home page against the test backend: the two hints of a first visit,
 * the page without a position or a network, and park sheets opened by an address. The locators at
 * the top are functions of the page, so the journeys share them but no state. Whatever the backend
 * or the browser must know is set before the page loads, so that the app finds it at its start.
 * The hints are dismissed before a journey goes on to the page's own buttons.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { DRIVER, signIn } from '../sign-in.ts';

const AT_A_PARK = { latitude: -23.569796, longitude: -46.6922052 };

const nearMe = (page: Page) => page.getByText('Ver estacionamentos próximos de mim');
const enableLocation = (page: Page) => page.getByRole('button', { name: 'Habilitar localização' });
/**
 * Looking inside app-coachmark keeps a hint apart from the other dialogs of the page, such as a
 * park's sheet.
 */
const hint = (page: Page) => page.locator('app-coachmark').getByRole('dialog');

/** As a push message does: by the router, in the middle of whatever the driver is at. */
const openParkByMessage = (page: Page, id: string): Promise<void> =>
  page.evaluate((parkId) => {
    // pushState changes the address without an event, so popstate is dispatched by hand; without
    // it the router would not notice the new parkId.
    history.pushState(null, '', `/home-main?parkId=${parkId}`);
    dispatchEvent(new PopStateEvent('popstate'));
  }, id);

test('a driver’s first visit: two hints, then the parks around them', async ({ page, backend, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(AT_A_PARK);
  backend.identity.add(DRIVER.email, DRIVER.password);
  await page.goto('/auth-sign-in');
  await signIn(page);

  await expect(hint(page)).toContainText('Encontre estacionamentos antes de sair');
  const bubble = (await hint(page).boundingBox())!;
  const arrow = (await page.locator('#coachmarkArrow').boundingBox())!;
  // Zero digits allow a difference below half a pixel: a bubble at y 100 with a height of 50 wants
  // the arrow at 149, overlapping it by one pixel.
  expect(arrow.y, 'the arrow goes on where the bubble ends').toBeCloseTo(bubble.y + bubble.height - 1, 0);

  const card = page.locator('app-home-body #home-main-search-card');
  const light = page.locator('#coachmark-highlight-shell');
  const before = (await card.boundingBox())!.y;
  await page.setViewportSize({ width: 320, height: 844 }); // the text above the card takes more lines
  await expect.poll(async () => (await card.boundingBox())!.y, 'the card moves').toBeGreaterThan(before);
  // The highlight starts 10 pixels above the card, so with the card at 300 it belongs at 290.
  // Polling gives it time to follow the card after the resize.
  await expect
    .poll(async () => (await light.boundingBox())!.y + 10)
    .toBeCloseTo((await card.boundingBox())!.y);
  // The width has to be back before the next tap: x = 370 lies outside a page 320 wide.
  await page.setViewportSize({ width: 390, height: 844 });
  await page.touchscreen.tap(370, 700);
  await expect(hint(page)).toContainText('Garanta o desconto de até 30%');
  await page.getByRole('button', { name: 'Não mostrar mais' }).tap();

  await nearMe(page).tap();
  await page.getByText('Rua das Garagens').first().tap();
  await expect(page.getByRole('dialog')).toContainText('Valores');
});

test('nobody is left without a way on: position refused, then allowed; no network', async ({
  page,
  backend,
  context,
}) => {
  // A position is set but no permission is granted, so the browser refuses it to the page until
  // the grant further down.
  await context.setGeolocation(AT_A_PARK);
  await page.goto('/home-main');
  await expect(hint(page)).toBeVisible();
  await page.touchscreen.tap(370, 700);
  await expect(hint(page)).toContainText('Garanta');
  await page.getByRole('button', { name: 'Não mostrar mais' }).tap();
  await expect(nearMe(page)).toHaveCount(0);

  await context.grantPermissions(['geolocation']);
  await enableLocation(page).tap();
  await expect(nearMe(page)).toBeVisible();

  await page.getByRole('button', { name: 'Iniciar estadia com Vantro' }).tap();
  await expect(page.getByRole('dialog')).toContainText('Faça login ou crie sua conta');
  await page.getByRole('button', { name: 'Fechar', exact: true }).last().tap();

  // Nobody has signed in here, so only paths that begin with "/park" may have been asked for; a
  // call to "/plate" or "/user" would stay in the list and fail the check.
  const asked = backend.calls.map(({ path }) => path).filter((path) => !path.startsWith('/park'));
  expect(asked, 'what only an account has').toEqual([]);

  await context.setOffline(true);
  await expect(nearMe(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Buscar estacionamentos' }).tap();
  // The anchored pattern shows that the tap did not lead to the list of parks while offline.
  await expect(page).toHaveURL(/home-main$/);
});

test('each message about a park opens its sheet once, wherever the driver is', async ({ page }) => {
  const sheet = page.getByRole('dialog');
  const back = sheet.getByRole('button', { name: 'Voltar', exact: true });

  await page.goto('/home-main?parkId=214');
  await expect(sheet).toContainText('Rua das Garagens 1, 20');
  await back.tap();
  // The sheet must be gone before the same park is sent again, else the next check could pass on
  // the sheet that was already open.
  await expect(sheet).toHaveCount(0);
  await openParkByMessage(page, '214');
  await expect(sheet).toContainText('Rua das Garagens 1, 20');
  await back.tap();
  await expect(sheet).toHaveCount(0);

  await page.getByRole('button', { name: 'Buscar estacionamentos' }).tap();
  await expect(page).toHaveURL(/parking-list/);
  await openParkByMessage(page, '215');
  await expect(sheet).toContainText('Rua das Garagens 1, 30');
  await back.tap();
  await expect(sheet).toHaveCount(0);
  // The message took the driver from the list to the home page, and after closing the sheet no
  // parkId is left at the end of the address.
  await expect(page).toHaveURL(/home-main$/);
});
