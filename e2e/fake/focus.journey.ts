/*
 * Follows a link with the keyboard and goes back, checking that the focus moves to the new heading
 * and then returns to the link.
 */
import { expect, test } from '../fixtures.ts';

test('the focus arrives at the heading of a new page, and comes back to where it was', async ({ page }) => {
  await page.goto('/kit');
  const link = page.getByRole('link', { name: 'Bottom sheet' });
  await link.press('Enter');
  await expect(page.getByRole('heading', { level: 1, name: 'Bottom sheet' })).toBeFocused();
  await page.goBack();
  await expect(link).toBeFocused();
});
