/*
 * Walks a newcomer through sign-in, the first hints, the list of parks nearby and a search, and
 * ends by checking that the test server recorded no call. The steps build on one another, so their
 * order matters.
 */
import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { signIn } from '../sign-in.ts';

/** The README's pictures, taken anew when asked for. */
async function picture(page: Page, name: string): Promise<void> {
  if (process.env['PICTURES']) await page.screenshot({ path: `docs/images/${name}.png` });
}

test('without a backend a newcomer signs in, finds a park around the corner and the way to it', async ({
  page,
  backend,
}) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Entrar ou cadastrar' }).tap();
  await signIn(page);
  await expect(page.getByText('Encontre estacionamentos antes de sair')).toBeVisible();
  await page.touchscreen.tap(370, 700);
  await page.getByRole('button', { name: 'Não mostrar mais' }).tap();

  await page.getByText('Ver estacionamentos próximos de mim').tap();
  const park = page.getByRole('listitem').filter({ hasText: 'Rua dos Jacarandás, 213' });
  await expect(park).toBeVisible();
  await picture(page, 'home');
  await park.getByText('Rua dos Jacarandás, 213').tap();
  await expect(page.getByRole('dialog')).toContainText('R$ 14,00');
  await picture(page, 'park');
  // Without `exact`, any button whose name merely contains "Voltar" would match too, and a tap
  // needs a single match.
  await page.getByRole('button', { name: 'Voltar', exact: true }).tap();

  await page.getByRole('button', { name: 'Buscar estacionamentos' }).tap();
  await page.getByPlaceholder('Para onde você vai?').fill('Pinheiros');
  await page.getByRole('button', { name: 'Test1' }).tap();
  await page.getByRole('button', { name: 'Mais perto e melhor preço' }).tap();
  await expect(page.getByRole('dialog')).toContainText('Rua dos Jacarandás, 213');
  // This check doesn't wait or repeat; it stands last so that it covers the calls of the whole
  // journey.
  expect(backend.calls).toEqual([]);
});
