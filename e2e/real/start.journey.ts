/*
 * Covers what happens between opening the app and its first usable page: terms, a change of
 * account, a failing backend, the question for the position, and a start without a network.
 * Journeys that need a previous visit make it first and then load the root address again, which
 * restarts the app but keeps what the device has stored. The group with the position allowed skips
 * the page that asks for it; the two journeys outside the group don't.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import type { Call } from '../server/answers.ts';
import { DRIVER, signIn } from '../sign-in.ts';

/**
 * Needs the landing page to be open; signIn then fills in the form it leads to.
 */
const signInAtLanding = async (page: Page): Promise<void> => {
  await page.getByRole('button', { name: 'Entrar ou cadastrar' }).tap();
  await signIn(page);
};

test.describe('with the position allowed', () => {
  test.use({ permissions: ['geolocation'], geolocation: { latitude: -23.56, longitude: -46.65 } });

  test('new terms stand before the app until they are accepted', async ({ page, backend }) => {
    // Both answers below share this flag: the GET reports false until the POST has set it, so the
    // restart finds the terms accepted.
    let accepted = false;
    backend.identity.add(DRIVER.email, DRIVER.password);
    backend.answer({
      'GET /terms/users': () => ({ isMostRecentTermAccepted: accepted }),
      'POST /terms/users': () => void (accepted = true),
    });
    const terms = page.getByRole('dialog', { name: 'Termos de Uso' });

    await page.goto('/');
    await signInAtLanding(page);
    await expect(terms).toBeVisible();
    // Stands in for the back button of the device, which must not be a way past the terms.
    await page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
    await expect(page.getByText('Os termos de uso precisam ser aceitos para continuar')).toBeVisible();
    await expect(terms).toHaveCount(0);
    await expect(page).toHaveURL(/auth-sign-in/);

    await signIn(page);
    // Continuing without the tick only brings a message; the count of POSTs at the end shows that
    // it sent nothing.
    await page.getByRole('button', { name: 'Continuar' }).tap();
    await expect(page.getByText('Os termos precisam ser aceitos')).toBeVisible();
    await page.getByRole('checkbox').tap();
    await page.getByRole('button', { name: 'Continuar' }).tap();
    await expect(page).toHaveURL(/home-main/);
    await expect(terms).toHaveCount(0);

    await page.goto('/');
    await expect(page).toHaveURL(/home-main/);
    expect(
      backend.calls.filter(({ method, path }) => `${method} ${path}` === 'POST /terms/users'),
    ).toHaveLength(1);
  });

  test('who signs in after somebody else finds a phone that knows nothing of them', async ({
    page,
    backend,
  }) => {
    // Chooses the plate by the token that came with the call, so a plate left over from the first
    // driver can be told from a fresh answer.
    const plateOf = ({ caller }: Call): string => (caller?.email === DRIVER.email ? 'ANA1A11' : 'RUI2B22');
    backend.answer({ 'GET /plate': (call) => [{ _id: '1', plate: plateOf(call), brandModel: 'Fiat' }] });
    backend.identity.add(DRIVER.email, DRIVER.password);
    backend.identity.add('rui@example.com', DRIVER.password);

    await page.goto('/auth-sign-in');
    await signIn(page);
    await expect(page.getByText('Encontre estacionamentos antes de sair')).toBeVisible();
    await page.touchscreen.tap(370, 700);
    await page.getByRole('button', { name: 'Não mostrar mais' }).tap();
    // The app shows the plate with a hyphen: ANA1A11 becomes ANA-1A11.
    await expect(page.getByText('ANA-1A11')).toBeVisible();

    await page.getByRole('button', { name: 'Abrir menu' }).tap();
    await page.getByRole('button', { name: 'Sair' }).tap();
    await page.getByRole('button', { name: 'Sim' }).tap();
    await expect(page).toHaveURL(/landing/);
    // The home page must be gone from the document, not merely hidden, or the next driver could
    // meet it with the old data.
    await expect(page.locator('app-home-main')).toHaveCount(0);

    await page.getByRole('button', { name: 'Entrar ou cadastrar' }).tap();
    await signIn(page, { ...DRIVER, email: 'rui@example.com' });
    await expect(page.getByText('RUI-2B22')).toBeVisible();
  });

  // The trouble goes into the title and the rest is the fault itself: { status: 500 } or { hangUp:
  // true }.
  for (const { trouble, ...fault } of [
    { trouble: 'refuses everything', status: 500 },
    { trouble: 'breaks every connection', hangUp: true },
  ]) {
    test(`a backend that ${trouble} keeps nobody out`, async ({ page, backend }) => {
      backend.identity.add(DRIVER.email, DRIVER.password);
      await page.goto('/');
      await signInAtLanding(page);
      await expect(page).toHaveURL(/home-main/);

      // Set after the sign-in, so just the restart meets the fault; with no path given it isn't
      // limited to one request.
      backend.misbehave(fault);
      await page.goto('/');
      await expect(page).toHaveURL(/home-main/);
    });
  }
});

test('the position is asked for once, before the first page', async ({ page }) => {
  await page.goto('/?utm_source=test');
  await expect(page.getByRole('heading', { name: 'Ative sua localização' })).toBeVisible();
  await page.getByRole('button', { name: 'Continuar' }).tap();
  await expect(page).toHaveURL(/landing/);

  // The second start goes straight to the landing page, without the question in between.
  await page.goto('/');
  await page.getByRole('button', { name: 'Fazer meu cadastro depois' }).tap();
  await expect(page).toHaveURL(/home-main/);
});

test('without a network, whoever was signed in still is', async ({ page, backend }) => {
  backend.identity.add(DRIVER.email, DRIVER.password);
  await page.goto('/auth-sign-in');
  await signIn(page);
  await expect(page).toHaveURL(/home-main/);
  // Waits until the user is stored, since the restart below depends on that record.
  await expect
    .poll(() => page.evaluate(() => localStorage.getItem('CapacitorStorage.currentUser')))
    .toContain('Ana');

  // The script runs before the page's own at the next load. The app is told it is offline and its
  // calls break, while the page itself can still be loaded.
  await page.addInitScript(() => Object.defineProperty(navigator, 'onLine', { value: false }));
  backend.misbehave({ hangUp: true });
  await page.goto('/');
  // The position was not granted here, so the start may stop at the question for it; both pages
  // show that the session was kept.
  await expect(page).toHaveURL(/location-permission|home-main/);
  await expect(page.getByText('Sem internet.')).toBeVisible();
});
