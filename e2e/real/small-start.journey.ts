/*
 * Measures how much JavaScript the landing page loads before it can be used, and which sources it
 * came from. The browser reports the scripts, and the statistics of the build translate their file
 * names into source paths.
 */
import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import { expect, test } from '../fixtures.ts';

const MOST_BYTES = 900_000;

/** Stubs, map, scanner, animation player, analytics, sign-in, overlays: none is needed to use the landing page. */
const LATER = new RegExp(
  [
    '^src/app/stub-backend/',
    '^node_modules/(leaflet|supercluster|@capacitor/google-maps)/',
    '^node_modules/(@capacitor/barcode-scanner|barcode-detector|html5-qrcode|jsqr|zxing-wasm|@zxing/.*)/',
    '^node_modules/(lottie-web|@lottiefiles/.*)/',
    '^node_modules/(mixpanel-browser|clevertap-.*|branch-sdk|smartlook-.*|@firebase/analytics)/',
    '^node_modules/@capacitor-firebase/(analytics|crashlytics)/',
    '^node_modules/@firebase/',
    '^node_modules/@ionic/angular/dist/standalone/providers/(alert|loading|modal|popover|toast)-controller',
  ].join('|'),
);

/**
 * Just the part that is read here: for each output file, its source paths as keys.
 */
interface BuildStats {
  readonly outputs: Readonly<Record<string, { readonly inputs: Readonly<Record<string, unknown>> }>>;
}

test.use({ permissions: ['geolocation'] }); // else the start asks for it first

for (const address of ['/', '/landing'])
  test(`from ${address}, the landing page can be used after 900 kB of JavaScript, with nothing in it that can wait`, async ({
    page,
  }) => {
    await page.goto(address);
    // A trial click passes once the button is usable; what has loaded by then is what counts.
    await page.getByRole('button', { name: 'Entrar ou cadastrar' }).click({ trial: true });
    // decodedBodySize is the size after decompression, so the limit doesn't depend on how the
    // server compresses.
    const loaded = await page.evaluate(() =>
      (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
        .filter(({ name }) => name.endsWith('.js'))
        .map(({ name, decodedBodySize }) => ({ name, bytes: decodedBodySize })),
    );

    const { outputs }: BuildStats = JSON.parse(readFileSync('e2e/.builds/real/browser-stats.json', 'utf8'));
    const sources = loaded.flatMap(({ name }) => Object.keys(outputs[basename(name)]?.inputs ?? {}));
    // Shows that scripts were matched to the statistics at all; with no sources the next check
    // would pass on an empty list.
    expect(sources).toContain('src/main.ts');
    expect(sources.filter((source) => LATER.test(source))).toEqual([]);
    expect(loaded.reduce((sum, { bytes }) => sum + bytes, 0)).toBeLessThanOrEqual(MOST_BYTES);
  });
