/*
 * Registers another vehicle from the header and picks it from the list. The plate is typed as
 * "xyz9a87" and offered as "XYZ-9A87"; picking it must not leave the insurance heading on the
 * page.
 */
import { expect, test } from '../fixtures.ts';

test('a vehicle registered from the home header can be picked at once', async ({ page }) => {
  await page.goto('/kit/header-home?as=driver');
  await page.getByRole('button', { name: 'ABC-1D23' }).tap();
  await page.getByRole('button', { name: 'Cadastrar outro veículo' }).tap();

  await page.getByRole('textbox', { name: 'Digite a placa do seu veículo' }).pressSequentially('xyz9a87');
  await page.getByRole('button', { name: 'Cadastrar', exact: true }).tap();
  await page.getByRole('button', { name: 'XYZ-9A87' }).tap();
  await expect(page.getByRole('heading', { name: 'Seguro do seu veículo' })).toHaveCount(0);
});
