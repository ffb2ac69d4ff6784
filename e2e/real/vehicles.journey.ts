/*
 * Adds and removes vehicles on their own page, first with a working backend and then with one that
 * fails. The list is compared as a whole after each step, so a missing, doubled or wrongly kept
 * entry shows.
 */
import { expect, test } from '../fixtures.ts';
import { DRIVER, signIn } from '../sign-in.ts';

test('a driver adds a vehicle and removes another, also while the backend stumbles', async ({
  page,
  backend,
}) => {
  const vehicles = page.getByRole('listitem');
  // The first button names the plate, the second confirms; exact keeps the second from matching
  // "Remover ABC1D23".
  const remove = async (plate: string): Promise<void> => {
    await page.getByRole('button', { name: `Remover ${plate}` }).tap();
    await page.getByRole('button', { name: 'Remover', exact: true }).tap();
  };

  backend.identity.add(DRIVER.email, DRIVER.password);
  await page.goto('/auth-sign-in');
  await signIn(page);
  await page.waitForURL('**/home-main');
  await page.goto('/vehicle-manager');
  await expect(vehicles).toHaveText([/Fiat Palio/]);

  await page.getByRole('button', { name: 'Cadastrar outro veículo' }).tap();
  const plate = page.getByRole('textbox', { name: 'Digite a placa do seu veículo' });
  await plate.pressSequentially('xyz9');
  await page.getByRole('button', { name: 'Cadastrar', exact: true }).tap();
  await expect(page.getByText('A placa deve possuir o formato')).toBeVisible();
  // Puts the cursor at the end, so that 876 completes xyz9 to XYZ9876.
  await plate.press('End');
  await plate.pressSequentially('876');
  await page.getByRole('button', { name: 'Cadastrar', exact: true }).tap();
  await expect(vehicles).toHaveText([/Fiat Palio/, /Veículo XYZ9876/]);

  await remove('ABC1D23');
  await expect(vehicles).toHaveText([/Veículo XYZ9876/]);

  backend.misbehave({ path: '/plate', status: 500 });
  await remove('XYZ9876');
  // Waits for the request to arrive; otherwise the unchanged list would prove nothing.
  await expect.poll(() => backend.calls.at(-1)?.method).toBe('DELETE');
  await expect(vehicles).toHaveText([/Veículo XYZ9876/]);
});
