/*
 * Walks through the app as an impatient driver and as one whose network drops. The first journey
 * taps each button twice in quick succession and counts requests, pages and list entries to show
 * that the second tap did nothing more. The second one fails an action offline and repeats it
 * online on the same page. Both start with a granted position and a known account from the shared
 * setup.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { DRIVER } from '../sign-in.ts';

const button = (page: Page, name: string): Locator => page.getByRole('button', { name, exact: true });

test.beforeEach(async ({ page, context, backend }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -23.5744, longitude: -46.6906 });
  backend.identity.add(DRIVER.email, DRIVER.password);
  // The app takes the page for a person's, whose second tap it doesn't let through to the next page.
  await page.addInitScript(() => Object.defineProperty(navigator, 'webdriver', { value: false }));
});

test('who taps everything twice gets everything once, from the landing page to the way there and out', async ({
  page,
  context,
  backend,
}) => {
  let lastTapAt = 0;
  // The trial click waits until the target can be tapped, without tapping it. The box is measured
  // once, and both taps go to that point 60 ms apart, so the second lands on whatever is there by
  // then, even a new page. A locator's own tap would wait for its target instead.
  const tapTwice = async (target: Locator): Promise<void> => {
    await target.click({ trial: true });
    // Keeps 400 ms between pairs: with the last tap at 1000 and the time now 1150 it waits 250.
    // For the first pair the sum is negative, and Math.max makes it no wait.
    await page.waitForTimeout(Math.max(0, lastTapAt + 400 - Date.now())); // nobody aims faster
    const { x, y, width, height } = (await target.boundingBox())!;
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    await page.waitForTimeout(60);
    await page.touchscreen.tap(x + width / 2, y + height / 2);
    lastTapAt = Date.now();
  };
  // Counts by part of the path, so "/plate" also finds longer paths that contain it.
  const sent = (method: string, path: string): number =>
    backend.calls.filter((call) => call.method === method && call.path.includes(path)).length;

  await page.goto('/');
  await tapTwice(button(page, 'Entrar ou cadastrar'));
  await page.locator('#email-input').fill(DRIVER.email);
  await page.locator('#password-input').fill(DRIVER.password);
  await tapTwice(button(page, 'Entrar'));
  await expect(page.getByText('Encontre estacionamentos antes de sair')).toBeVisible();
  expect(sent('POST', 'signInWithPassword')).toBe(1);
  await page.touchscreen.tap(370, 700);
  await tapTwice(button(page, 'Não mostrar mais'));

  await tapTwice(button(page, 'Buscar estacionamentos'));
  await page.getByRole('textbox', { name: 'Para onde você vai?' }).fill('Ibirapuera');
  await page.keyboard.press('Enter');
  await tapTwice(page.getByRole('button', { name: 'Shopping Ibirapuera' }).first());
  await tapTwice(page.locator('app-place-details').getByRole('button', { name: 'Garagens 1, 10 -' }));
  expect(sent('GET', '/google/maps/places/shopping')).toBe(1);
  await expect(page.getByRole('dialog')).toContainText('R$ 9,10');
  await tapTwice(button(page, 'Traçar rota para o estacionamento'));
  // The route is set on the context because the map opens in a new page, which a route on this
  // page would not cover. It must be there before the tap.
  await context.route('https://www.google.com/maps/**', (route) => route.fulfill({ body: 'The way there' }));
  // Waiting starts before the tap and is not awaited yet, else the new page could open unnoticed.
  const map = context.waitForEvent('page');
  await tapTwice(button(page, 'Entendi, trace minha rota'));
  await expect(await map).toHaveURL(/destination=-23\.5697/);
  // The app and one map; a second tap that got through would make three.
  expect(context.pages()).toHaveLength(2);
  await (await map).close();

  await tapTwice(button(page, 'Abrir menu'));
  await tapTwice(button(page, 'Meus veículos'));
  await tapTwice(button(page, 'Cadastrar outro veículo'));
  // Types key by key, so the field handles each character as it does for a person.
  await page.getByRole('textbox', { name: 'Digite a placa do seu veículo' }).pressSequentially('xyz9876');
  await tapTwice(button(page, 'Cadastrar'));
  // The list must match in number and order, so a vehicle added twice would fail here.
  await expect(page.getByRole('listitem')).toHaveText([/Fiat Palio/, /Veículo XYZ9876/]);
  expect(sent('POST', '/plate')).toBe(1);

  await tapTwice(button(page, 'Voltar'));
  await tapTwice(button(page, 'Abrir menu'));
  await tapTwice(button(page, 'Sair'));
  await tapTwice(button(page, 'Sim'));
  await expect(page).toHaveURL(/landing/);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('without a network a page that can’t open says so, and opens once there is one', async ({
  page,
  context,
}) => {
  await page.goto('/');
  // Waits until the button can be used, without leaving the page.
  await button(page, 'Entrar ou cadastrar').click({ trial: true });
  await page.waitForFunction(() => performance.now() > 4000); // by then the app can tell
  await context.setOffline(true);
  await button(page, 'Entrar ou cadastrar').tap();
  await expect(page.getByText('Não foi possível abrir. Verifique sua conexão')).toBeVisible();
  await context.setOffline(false);
  await button(page, 'Entrar ou cadastrar').tap();
  await expect(page).toHaveURL(/auth-sign-in/);

  await context.setOffline(true);
  await page.locator('#email-input').fill(DRIVER.email);
  await page.locator('#password-input').fill(DRIVER.password);
  await button(page, 'Entrar').tap();
  await expect(page.getByText('Erro ao comunicar com o servidor')).toBeVisible();
  await context.setOffline(false);
  // The fields are not filled again: the failed attempt must have left what was typed.
  await button(page, 'Entrar').tap();
  await expect(page).toHaveURL(/home-main/);
});
