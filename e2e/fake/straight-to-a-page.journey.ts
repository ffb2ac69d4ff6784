/*
 * Opens addresses directly and checks which page appears, with "as=driver" and without it.
 */
import { expect, test } from '../fixtures.ts';

test('an address with "as=driver" opens that very page', async ({ page }) => {
  await page.goto('/card-list?as=driver');

  await expect(page.getByRole('heading', { name: 'Meus cartões' })).toBeVisible();
  await expect(page).toHaveURL(/card-list/);
});

test('any other address opens its page after the start that every driver sees', async ({ page }) => {
  const shown: string[] = [];
  // The start page is gone again by the time the address settles, so every path is noted on the
  // way, from before the first navigation.
  page.on('framenavigated', (frame) => shown.push(new URL(frame.url()).pathname));

  await page.goto('/help?topic=1');

  await expect(page.getByRole('heading', { name: 'Ajuda' })).toBeVisible();
  await expect(page).toHaveURL(/\/help\?topic=1$/);
  expect(shown).toContain('/splash-screen-v2');
});
