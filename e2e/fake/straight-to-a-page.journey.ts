import { expect, test } from '../fixtures.ts';

test('an address with "as=driver" opens that very page', async ({ page }) => {
  await page.goto('/card-list?as=driver');

  await expect(page.getByRole('heading', { name: 'Meus cartões' })).toBeVisible();
  await expect(page).toHaveURL(/card-list/);
});
