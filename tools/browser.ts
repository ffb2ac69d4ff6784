/*
 * Finds a Chromium or Chrome and gives its path, or undefined when Playwright can launch the one
 * it manages. CHROME_BIN goes before the PATH, and the PATH before Playwright's own; only when
 * none of them serves does it install one, by apt first and then through Playwright.
 */
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const ON_PATH = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'chrome.exe'];

const onPath = (): string | undefined =>
  ON_PATH.flatMap((name) =>
    (process.env['PATH'] ?? '').split(delimiter).map((folder) => join(folder, name)),
  ).find((file) => existsSync(file));

/**
 * Launching is the test, so a browser that is there but can't start counts as absent.
 */
async function playwrightHasOne(): Promise<boolean> {
  try {
    await (await chromium.launch()).close();
    return true;
  } catch {
    return false;
  }
}

const run = (command: string): boolean => spawnSync(command, { shell: true, stdio: 'inherit' }).status === 0;

function installDebianPackage(): boolean {
  // Windows has no getuid, so the comparison turns it away too.
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return false;
  return run('apt-get update -q && apt-get install -qy --no-install-recommends chromium-headless-shell');
}

/** The browser for the journeys, installed where there is none; nothing for Playwright's own. */
export async function findBrowser(): Promise<string | undefined> {
  const named = process.env['CHROME_BIN'];
  if (named && !existsSync(named)) throw new Error(`CHROME_BIN names ${named}, which isn't there.`);

  const found = named || onPath();
  if (found || (await playwrightHasOne())) return found;

  console.log('No browser for the journeys yet: installing one.');
  // A successful install isn't enough: when the PATH still shows no browser, Playwright's download
  // follows.
  if (installDebianPackage() && onPath()) return onPath();
  if (run('npx playwright install --only-shell chromium') && (await playwrightHasOne())) return undefined;
  throw new Error('The journeys need a browser: install Chromium or Chrome, or name one in CHROME_BIN.');
}
