/*
 * Taps the buttons, checkboxes and selects on their kit pages and reads the outcome from the
 * page's output elements. Each test opens its page anew, so no state passes from one to the next.
 */
import { expect, test } from '../fixtures.ts';

for (const { part, button, answering } of [
  { part: 'ds-button', button: 'app-ds-button', answering: 10 },
  { part: 'button', button: 'app-button, app-circle-icon-button', answering: 11 },
]) {
  test(`a disabled or loading button takes no tap: ${part}`, async ({ page }) => {
    await page.goto(`/kit/${part}`);
    const buttons = page.locator(button);
    // `all()` takes the elements that are there at that moment and doesn't wait, so the page must
    // have drawn its buttons first.
    await expect(buttons.first()).toBeVisible();

    // Without `force` the tap would wait for a disabled button to become enabled, and run into the
    // timeout.
    for (const each of await buttons.all()) await each.tap({ force: true });
    await expect(page.locator('output')).toHaveText(String(answering));
  });
}

test('a tap on a checkbox’s label flips it, unless the label holds links', async ({ page }) => {
  await page.goto('/kit/checkbox');
  const news = page.getByRole('checkbox', { name: 'Receber novidades' });
  const terms = page.getByRole('checkbox', { name: 'Li e aceito os termos e condições' });
  const inForm = page.getByRole('checkbox', { name: 'Aceito', exact: true });
  const [reported, formValue] = [page.locator('output').first(), page.locator('output').last()];

  await page.getByText('Receber novidades').tap();
  await expect(news).toBeChecked();
  await expect(reported).toHaveText('true');

  // This tap lands on words within the label and must leave the box as it is; the next one, near
  // the corner of the checkbox itself, checks it.
  await page.getByText('termos e condições').tap();
  await expect(terms).not.toBeChecked();
  await terms.tap({ position: { x: 12, y: 12 } });
  await expect(terms).toBeChecked();

  // Turns the first box off again, so its output goes from true to false. It must still say false
  // after the third box was checked.
  await news.tap({ position: { x: 12, y: 12 } });
  await inForm.press('Space');
  await expect(formValue).toHaveText('true');
  await expect(reported).toHaveText('false'); // the form hears of it instead
});

test('a tap on a box that stands for a part of its items selects them all', async ({ page }) => {
  await page.goto('/kit/ds-checkbox');
  const some = page.getByRole('checkbox', { name: 'undefined', exact: true }).first();
  await expect(some).toHaveAttribute('aria-checked', 'mixed');

  await some.tap();
  await expect(some).toBeChecked();
  await expect(page.locator('output')).toHaveText('true');
});

test('an option is chosen from a sheet, or from a list that then leaves it out', async ({ page }) => {
  await page.goto('/kit/select');
  const [subject, hour] = [page.locator('output').first(), page.locator('output').last()];

  await page.locator('app-select').first().tap();
  await page.getByText('Outro assunto').last().tap();
  await expect(subject).toHaveText('outro assunto');

  const list = page.locator('app-dropdown');
  await list.getByRole('button', { name: 'Escolha um horário' }).tap();
  await list.getByRole('button', { name: 'Das 10h às 12h' }).tap();
  await expect(hour).toHaveText('10');
  // The button now bears the chosen text, so the same name that picked the option opens the list
  // again, with the three other hours in it.
  await list.getByRole('button', { name: 'Das 10h às 12h' }).tap();
  await expect(list.getByRole('listitem')).toHaveText(['Das 8h às 10h', 'Das 14h às 16h', 'Das 16h às 18h']);
});
