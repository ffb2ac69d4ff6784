/*
 * Drives the map of parks with touch, wheel and keyboard, mostly with 1,500 parks so that pins
 * have to be grouped. Each journey replaces the backend's answers before it opens a page, then
 * finds pins, clusters and the route by their accessible names. The last one turns motion on,
 * because it is about leaving the map during an animation.
 */
import { expect, test } from '../fixtures.ts';
import { parks } from '../server/areas/parks.ts';

/**
 * Fits a group such as "12 estacionamentos"; the anchors and the digits keep out the name of a
 * single pin.
 */
const CLUSTER = /^\d+ estacionamentos$/;

test('a driver finds the parks around them among 1,500, on the map and as cards', async ({
  page,
  context,
  backend,
}) => {
  backend.answer(parks(1500));
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -23.569796, longitude: -46.6922052 });
  await page.goto('/parking-near-me');

  const map = page.getByLabel('Mapa dos estacionamentos');
  // Without exact, Playwright matches part of a name and ignores case, so "12 estacionamentos"
  // would count as a pin too.
  const pins = map.getByRole('button', { name: 'Estacionamento', exact: true });
  await expect(page.getByText('0 m', { exact: true })).toBeVisible();
  await expect(map.getByRole('img', { name: 'Sua localização' })).toBeVisible();
  await expect(pins.first()).toBeVisible();
  const { width, height } = (await map.boundingBox())!;
  const details = page.getByRole('dialog');
  for (const time of ['first', 'second']) {
    // The point is 20 pixels above the middle of the map: on one of 390 by 700 it is (195, 330).
    // The second round shows that closing the details leaves the pin ready to open them again.
    await map.tap({ position: { x: width / 2, y: height / 2 - 20 } });
    await expect(details, `${time} tap on the same pin`).toBeVisible();
    await details.getByRole('button', { name: 'Voltar' }).tap();
    await expect(details).toBeHidden();
  }
  await expect(map.getByRole('button', { name: CLUSTER })).toHaveCount(0);

  // The wheel turns where the mouse is, so the mouse has to be over the map first.
  await map.hover();
  await page.mouse.wheel(0, 400);
  const clusters = map.getByRole('button', { name: CLUSTER });
  await expect(clusters.first()).toBeVisible();
  const scale = map.locator('.leaflet-control-scale');
  // The text of the scale changes with the zoom level, which makes it the evidence below that
  // Enter on a cluster zoomed the map.
  const before = await scale.textContent();
  await clusters.first().focus(); // the map moves to one out of sight
  await expect(clusters.first()).toBeInViewport();
  await page.keyboard.press('Enter');
  await expect(scale).not.toHaveText(before!);
});

test('a driver who refuses their location sees the parks of the city', async ({ page }) => {
  await page.goto('/parking-near-me');
  const pins = page.getByRole('button', { name: 'Estacionamento', exact: true });
  await expect(pins.first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Habilitar localização' })).toBeVisible();
});

test('a driver sees the way to their destination from the closest of 1,500 parks', async ({
  page,
  backend,
}) => {
  const street = 'Rua dos Pinheiros, 999';
  // One object serves as both the suggestion and the details of the place, so the two answers
  // can't disagree.
  const place = {
    place_id: 'no-park-here',
    types: ['street_address'],
    description: `${street} - Pinheiros, São Paulo - SP`,
    terms: [{ value: street }],
    structured_formatting: { main_text: street, secondary_text: 'São Paulo - SP' },
    formatted_address: `${street} - Pinheiros, São Paulo - SP`,
    geometry: { location: { lat: -23.5712, lng: -46.6935 } },
  };
  // The place answers come after the spread, so they win over entries of the same name from the
  // parks.
  backend.answer({
    ...parks(1500),
    'GET /google/maps/places': () => ({ predictions: [place] }),
    'GET /google/maps/places/:placeId': () => ({ result: place }),
  });
  await page.goto('/parking-list');
  await page.getByRole('textbox', { name: 'Para onde você vai?' }).fill('Pinheiros');
  await page.getByRole('button', { name: street }).tap();

  const map = page.getByLabel('Mapa dos estacionamentos');
  await expect(map.getByRole('button', { name: 'Destino', exact: true })).toBeVisible();
  await expect(map.getByRole('button', { name: /^Mais próximo, a \d+ metros$/ })).toBeVisible();
  // Attached is enough here: this pin may lie outside the visible part of the map.
  await expect(map.getByRole('button', { name: 'Melhor preço' })).toBeAttached();
  // A single path in the overlay means one route is drawn, not one for each park.
  await expect(map.locator('.leaflet-overlay-pane path')).toHaveCount(1);
});

test.describe('with motion', () => {
  test.use({ contextOptions: { reducedMotion: 'no-preference' } });

  test('a driver leaves the map while it still goes closer', async ({ page, backend }) => {
    backend.answer(parks(1500));
    await page.goto('/parking-list');
    await page.getByRole('button', { name: 'Ver mapa' }).tap();
    // Enter starts the zoom, and the next tap takes the map away before it has ended.
    await page.getByRole('button', { name: CLUSTER }).first().press('Enter');
    await page.getByRole('button', { name: 'Ver lista' }).tap();
    await page.waitForTimeout(500); // the fixture fails on errors; leaflet's would come with the end of the motion
  });
});
