/*
 * Puts an unsent offline check-in into the app's storage while the network is off, then turns it
 * on and checks what reaches the backend.
 */
import { expect, test } from '../fixtures.ts';
import { DRIVER, signIn } from '../sign-in.ts';

/**
 * In milliseconds, 1798797600000; the same number must arrive as checkinOfflineTimestamp.
 */
const checkinTimestamp = Date.parse('2027-01-01T10:00:00Z');
const kept = {
  offlineCheckinData: {
    checkinTimestamp,
    parkId: '213',
    plateId: 'plate-1',
    checkinQrCode: 'board',
    isCheckinOffline: true,
  },
  statusSyncOffline: 'pending',
};

test('a check-in made without a network reaches the backend once there is one', async ({
  page,
  context,
  backend,
}) => {
  backend.identity.add(DRIVER.email, DRIVER.password);
  await page.goto('/auth-sign-in');
  await signIn(page);
  await page.waitForURL('**/home-main');

  // Being offline while both records are written keeps the app from sending a half-written state.
  await context.setOffline(true);
  await page.evaluate((records) => {
    for (const [key, object] of Object.entries(records)) {
      const envelope = { updatedDate: new Date().toISOString(), object };
      localStorage.setItem(`CapacitorStorage.${key}`, JSON.stringify(envelope));
    }
  }, kept);
  await context.setOffline(false);

  await expect(page.getByText('Estadia sincronizada com sucesso')).toBeVisible();
  const sent = backend.calls.filter(({ path }) => path === '/stays/single/checkin');
  // Comparing the whole list also fails if the check-in is sent twice.
  expect(sent.map(({ body }) => body)).toEqual([
    expect.objectContaining({
      parkId: '213',
      isCheckinOffline: true,
      checkinOfflineTimestamp: checkinTimestamp,
    }),
  ]);
});
