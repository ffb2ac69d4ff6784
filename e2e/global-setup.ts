import { findBrowser } from '../tools/browser.ts';

/** Once before the journeys: their workers find the browser in `CHROME_BIN`. */
export default async function setUp(): Promise<void> {
  const browser = await findBrowser();
  if (browser) process.env['CHROME_BIN'] = browser;
}
