import { expect, test } from '../fixtures.ts';

test('the app opens without a backend', async ({ page, backend }) => {
  await page.goto('/');

  await expect(page.getByRole('heading').first()).toBeVisible();
  expect(backend.calls).toEqual([]);
});
