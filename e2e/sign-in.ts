import type { Page } from '@playwright/test';

export interface Credentials {
  readonly email: string;
  readonly password: string;
}

/** Any address signs in with this password when the app runs on its stubs. */
export const DRIVER: Credentials = { email: 'ana@example.com', password: '12345678*' };

/** Fills in the sign-in page, which must be open, and sends it. */
export async function signIn(page: Page, { email, password }: Credentials = DRIVER): Promise<void> {
  await page.locator('#email-input').fill(email);
  await page.locator('#password-input').fill(password);
  await page.getByRole('button', { name: 'Entrar', exact: true }).tap();
}
