/*
 * Types and pastes into the kit's fields with real key presses and compares what the field shows
 * with the value the page gets. Most tests hand a table of cases to `expectTyping`, which empties
 * the field, enters the text and checks both. The others deal with the caret, dead keys, messages
 * and the boxes of a code.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';

/**
 * Uses keys instead of setting the value, so the field handles the deletion as it does for a
 * person.
 */
async function empty(field: Locator): Promise<void> {
  await field.press('Control+A');
  await field.press('Delete');
}

async function paste(page: Page, field: Locator, text: string): Promise<void> {
  // Copying works on a selection, so the text is put into a passing textarea and selected there.
  // This takes the focus from the field; the key press below gives it back and pastes for real.
  await page.evaluate((copied) => {
    const source = document.createElement('textarea');
    document.body.append(source);
    source.value = copied;
    source.select();
    document.execCommand('copy');
    source.remove();
  }, text);
  await field.press('Control+V');
}

/** Types a letter as a keyboard with dead keys does: first the accent by itself, then the whole letter. */
async function typeAccented(page: Page, accent: string, letter: string): Promise<void> {
  const keyboard = await page.context().newCDPSession(page);
  // At this point the accent is only pending. The whole letter then takes its place, so "Jos" must
  // become "José" and not "Jos´é".
  await keyboard.send('Input.imeSetComposition', { text: accent, selectionStart: 1, selectionEnd: 1 });
  await keyboard.send('Input.insertText', { text: letter });
}

/** What a page gets from the field: the kit shows it beside each one. */
const valueOf = (page: Page, field: string): Locator =>
  page
    .locator('app-kit-state')
    .filter({ has: page.locator(`[id="${field}"]`) })
    .locator('output');

/**
 * One case of a table. Where both texts are given, the typed one goes in first and the pasted one
 * follows at the caret; with neither, the case checks what an emptied field shows.
 */
interface Typing {
  readonly field: string;
  readonly typed?: string;
  readonly pasted?: string;
  readonly shown: string;
  /** When it differs from the shown text. */
  readonly value?: string;
}

async function expectTyping(page: Page, cases: readonly Typing[]): Promise<void> {
  for (const { field, typed = '', pasted, shown, value = shown } of cases) {
    await test.step(`${field}: ${typed || pasted}`, async () => {
      // Some ids, such as "99/99/9999::dd/MM/yyyy", hold characters that a "#" selector would not
      // accept.
      const input = page.locator(`[id="${field}"]`);
      await empty(input);
      await input.pressSequentially(typed);
      if (pasted) await paste(page, input, pasted);
      await expect(input).toHaveValue(shown);
      await expect(valueOf(page, field)).toHaveText(value);
    });
  }
}

test('the text field filters, formats and masks what is typed and pasted', async ({ page }) => {
  await page.goto('/kit/text-field');

  // A plate takes only what fits the next place: in "1abcx2" the 1 comes where a letter is due and
  // the x where a digit is, which leaves "ABC-2". Money fills up from the cents, so "1234567"
  // becomes 12.345,67.
  await expectTyping(page, [
    { field: 'plate', typed: 'abc1d239', shown: 'ABC-1D23' },
    { field: 'plate', typed: '1abcx2', shown: 'ABC-2' },
    { field: 'plate', pasted: 'abc-1d23x', shown: 'ABC-1D23' },
    { field: 'name', typed: "Conceição d'Ávila-Neto", shown: "Conceição d'Ávila-Neto" },
    { field: 'name', typed: 'An@4a', shown: 'Ana' },
    { field: 'name', pasted: 'Jo4o', shown: 'Joo' },
    { field: 'currency', typed: '1234567', shown: 'R$\u00A012.345,67' },
    { field: 'currency', shown: 'R$\u00A00,00' },
    { field: 'plateMask', typed: 'abc1d23', shown: 'ABC-1D23', value: 'ABC1D23' },
    { field: 'phoneMask', typed: '11987654321000', shown: '(11) 98765-4321' },
    { field: 'phoneMask', pasted: '11 98765.4321', shown: '(11) 98765-4321' },
    { field: 'cpfMask', typed: '529a98224725', shown: '529.982.247-25' },
    { field: 'ticketCorvane', typed: '123456789012', shown: '1234567890-12' },
    { field: 'cardNumberMask', pasted: '4111111111111111', shown: '4111 1111 1111 1111' },
    { field: 'dateMMYYMask', typed: '0428', shown: '04/28' },
  ]);
});

test('a typing error in the middle of a text can be mended in place', async ({ page }) => {
  await page.goto('/kit/text-field');
  const plate = page.locator('#plate');
  await plate.pressSequentially('axc1d23');

  // The caret goes behind the A, the X is deleted and the b takes its place. If reformatting moved
  // the caret to the end, the b would land there instead.
  for (const key of ['Home', 'ArrowRight', 'Delete', 'b']) await plate.press(key);
  await expect(plate).toHaveValue('ABC-1D23');

  await plate.press('Control+A');
  // The fifth character of a plate may be a letter or a digit: the D in "ABC1D23", the 8 here.
  await plate.pressSequentially('xyz9876');
  await expect(plate).toHaveValue('XYZ-9876');
});

test('accents typed with a dead key arrive whole', async ({ page }) => {
  await page.goto('/kit/text-field');
  await page.locator('#name').pressSequentially('Jos');
  await typeAccented(page, '´', 'é');
  await expect(page.locator('#name')).toHaveValue('José');

  await page.goto('/kit/input');
  await page.locator('#onlyText').pressSequentially('Jo');
  await typeAccented(page, '~', 'ã');
  await page.locator('#onlyText').pressSequentially('o');
  await expect(valueOf(page, 'onlyText')).toHaveText('João');
});

test('the legacy field reduces texts to plain letters, but leaves passwords alone', async ({ page }) => {
  await page.goto('/kit/input');

  // The cup vanishes along with one of the two spaces around it, and the ligature in "ﬁm" becomes
  // two letters. The field's value is compared exactly, so a space too many would fail.
  await expectTyping(page, [
    { field: 'city', typed: 'São José ☕ dos Campos', shown: 'Sao Jose dos Campos' },
    { field: 'city', typed: 'Jacareí ', shown: 'Jacarei ', value: 'Jacarei' },
    { field: 'city', pasted: '😀 Niterói ﬁm', shown: 'Niteroi fim' },
    { field: 'onlyText', typed: 'Conceição 4@', shown: 'Conceição ', value: 'Conceição' },
    { field: 'maskCurrency', typed: '1234567', shown: 'R$ 12.345,67' },
    { field: 'isPlate', typed: 'abc1d23', shown: 'abc1d23' },
    { field: 'password', typed: 'Coração1', shown: 'Coração1' },
  ]);

  await page.getByRole('button', { name: 'Mostrar senha' }).tap();
  await expect(page.locator('#password')).toHaveAttribute('type', 'text');
});

test('the legacy field takes back what makes a date impossible', async ({ page }) => {
  await page.goto('/kit/input');

  // Only the digit that makes the date impossible is refused. There is no day 32, so the 3 stays;
  // 31/04 doesn't exist, so the 4 goes; 2023 has no 29 February, so its last 3 goes, while the
  // leap year 1984 is taken whole.
  for (const [field, typed, kept, message] of [
    ['99/99/9999::dd/MM/yyyy', '32', '3', 'Dia inválido.'],
    ['99/99/9999::dd/MM/yyyy', '3104', '31/0', 'Mês inválido.'],
    ['99/99/9999::dd/MM/yyyy', '29022023', '29/02/202', 'Ano inválido.'],
    ['99/99/9999::dd/MM/yyyy', '29021984', '29/02/1984', ''],
    ['99/99::MM/yy', '13', '1', 'Mês inválido.'],
  ] as const) {
    const input = page.locator(`[id="${field}"]`);
    await empty(input);
    await input.pressSequentially(typed);
    await expect(input).toHaveValue(kept);
    // The empty text is a check as well: after a valid date, the message of the case before must
    // be gone.
    await expect(page.locator(`[id="${field}-note"]`)).toHaveText(message);
  }
});

test('a required field says so once it was left empty', async ({ page }) => {
  await page.goto('/kit/input');
  const city = page.getByLabel('Cidade');
  await city.focus();
  // The pattern matches any description that isn't empty, so the field may not complain while it
  // has merely been entered.
  await expect(city).not.toHaveAccessibleDescription(/./);

  await city.blur();
  await expect(city).toHaveAccessibleDescription('Esse campo é obrigatório');
});

test('a code is handed over when its last box is filled, and can be typed anew', async ({ page }) => {
  await page.goto('/kit/code-field');
  const boxes = page.locator('#code input');
  await expect(boxes.first()).toBeFocused();

  await page.keyboard.type('12345');
  await expect(valueOf(page, 'code')).toHaveText('12345');
  await page.keyboard.type('6');
  // The output shows the present code first and then each code handed over so far. Five digits
  // hand over nothing; the sixth does.
  await expect(valueOf(page, 'code')).toHaveText('123456 123456');

  await page.getByRole('button', { name: 'Limpar' }).tap();
  // The keyboard types into whatever has the focus, and a button was tapped last, so the first box
  // is tapped before typing.
  await boxes.first().tap();
  await page.keyboard.type('987654');
  await expect(valueOf(page, 'code')).toHaveText('987654 123456 987654');
});
