import type { Page } from '@playwright/test';
import { expect, test } from '../fixtures.ts';
import { signIn } from '../sign-in.ts';

const PASSWORD = 'Segredo-da-Ana-7';
/** Breaks a rule for passwords too: the failure that says so holds what was typed. */
const WRONG_PASSWORD = 'Errada7';

/** All that the page's origin keeps on the device, but the identity provider's own record of the session. */
async function everythingStored(page: Page): Promise<string> {
  return page.evaluate(async () => {
    const result = <T>(request: IDBRequest<T>): Promise<T> =>
      new Promise((resolve, reject) => {
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error);
      });
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    for (const { name = '' } of await indexedDB.databases()) {
      if (name === 'firebaseLocalStorageDb') continue;
      const database = await result(indexedDB.open(name));
      for (const store of database.objectStoreNames) {
        kept.push(await result(database.transaction(store).objectStore(store).getAll()));
      }
      database.close();
    }
    return JSON.stringify(kept);
  });
}

test('a sign-in leaves its secrets nowhere but with the identity provider', async ({ page, backend }) => {
  const printed: Promise<unknown[]>[] = [];
  page.on('console', (message) =>
    printed.push(Promise.all([message.text(), ...message.args().map((value) => value.jsonValue())])),
  );
  const email = 'ana@example.com';
  backend.identity.add(email, PASSWORD);
  backend.misbehave({ path: '/user', status: 500 }); // errors are logged, with all that is known of them

  await page.goto('/auth-sign-in');
  await signIn(page, { email, password: WRONG_PASSWORD });
  await expect(page.getByText('E-mail ou senha inválidos.')).toBeVisible();
  await signIn(page, { email, password: PASSWORD });
  await page.waitForURL('**/home-main');

  // There is no analytics service here: what it was to be told waits on the device.
  await expect.poll(() => everythingStored(page)).toContain('page-load');
  const stored = await everythingStored(page);
  expect(stored, 'the log of errors').toContain('E-mail ou senha inválidos.');

  const calls = backend.calls.filter(({ path }) => !path.includes('googleapis.com'));
  const tokens = calls.map(({ headers }) => String(headers['authorization'] ?? '').replace('Bearer ', ''));
  const token = tokens.find((sent) => sent !== '');
  expect(token).toBeDefined();

  const told = JSON.stringify(calls.map(({ path, query, body }) => ({ path, query, body })));
  const traces = { stored, told, printed: JSON.stringify(await Promise.all(printed)) };
  for (const secret of [PASSWORD, WRONG_PASSWORD, token, 'refresh-']) {
    for (const [place, text] of Object.entries(traces)) expect(text, place).not.toContain(secret);
  }
});
