/*
 * Searches for a place and the parks beside it, from a fixed position and with a test server that
 * can be told to fail. The first journey chooses a park and sees it listed differently the next
 * time; the second takes away the network and then the server's answer.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';

const searchField = (page: Page): Locator => page.getByRole('textbox', { name: 'Para onde você vai?' });
const parksUnder = (page: Page, heading: string): Locator =>
  page
    .locator('section')
    .filter({ has: page.getByRole('heading', { name: heading }) })
    .getByRole('button');

/**
 * Needs the search page to be open, and ends by tapping the first result whose name contains
 * "Shopping" and the text.
 */
async function searchFor(page: Page, text: string): Promise<void> {
  await searchField(page).fill(text);
  await searchField(page).press('Enter');
  await expect(searchField(page)).not.toBeFocused(); // the keyboard gives way to the results
  await page
    .getByRole('button', { name: `Shopping ${text}` })
    .first()
    .tap();
}

// Set before any page opens, so the app finds both the permission and the position on its first
// request.
test.beforeEach(async ({ context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -23.5744, longitude: -46.6906 });
});

test('a driver finds the parks beside a place, is led to one, and finds it again', async ({ page }) => {
  const nearby = parksUnder(page, 'Estacionamentos próximos');
  // The hyphen after the number keeps an address such as "1, 100" from matching.
  const nextDoor = nearby.filter({ hasText: 'Garagens 1, 10 -' });

  await page.goto('/parking-list');
  await searchFor(page, 'Ibirapuera');
  await nextDoor.tap();
  await expect(page.getByRole('dialog').getByText('R$ 9,10')).toBeVisible();
  await page.getByRole('button', { name: 'Traçar rota para o estacionamento' }).tap();
  await expect(page).toHaveURL(/home-main/);

  await page.goto('/parking-list');
  await searchFor(page, 'Ibirapuera');
  await expect(parksUnder(page, 'Você já parou aqui')).toHaveText(/Estacionamento 1 .* 0 m/);
  // The list must have filled before the next line means anything, since an empty list lacks the
  // park too.
  await expect(nearby).not.toHaveCount(0);
  await expect(nextDoor).toHaveCount(0);

  await page.getByRole('button', { name: 'Ver as opções no mapa' }).tap();
  await expect(page.getByRole('button', { name: 'Ver lista' })).toBeVisible();
  await expect(searchField(page)).toHaveValue('Shopping Ibirapuera');
});

test('a search without an answer says so; it is repeated once there is a network, and the next starts anew', async ({
  page,
  context,
  backend,
}) => {
  const nothingFound = page.getByText('Não conseguimos achar resultados para esta busca');
  await page.goto('/parking-list');
  await expect(nothingFound).toBeVisible();
  await context.setOffline(true);
  await searchField(page).fill('Ibirapuera');
  // The sentence was there before the search as well. The radios, which belong to the empty field,
  // have to go first, so that what is seen next is the answer to this search.
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(nothingFound).toBeVisible();
  await context.setOffline(false);
  // Nothing is typed again: the results must come from the return of the network alone.
  await expect(page.getByRole('button', { name: 'Shopping Ibirapuera' })).not.toHaveCount(0);

  // This time the network works and the server answers with an error, which has to lead to the
  // same sentence.
  backend.misbehave({ path: '/google/maps/places', status: 500 });
  await searchField(page).fill('Morumbi');
  await expect(nothingFound).toBeVisible();
  await searchField(page).fill('');
  await expect(page.getByRole('radio')).toHaveCount(3);
});
