/*
 * Loads the root address and waits until a heading shows.
 */
import { expect, test } from '../fixtures.ts';

test('the production build opens', async ({ page }) => {
  await page.goto('/');

  await expect(page.getByRole('heading').first()).toBeVisible();
});
