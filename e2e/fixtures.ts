import type { Server } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { test as base, expect } from '@playwright/test';
import sirv from 'sirv';
import { Backend } from './server/backend.ts';
import settings from './settings.json' with { type: 'json' };

export interface Modes {
  /** "real": the production build on the test server. "fake": the development build on its stubs. */
  mode: 'real' | 'fake';
}

interface Journey {
  /** The test server, which knows nothing yet when a journey begins. */
  backend: Backend;
  noPageErrors: void;
}

interface Worker extends Modes {
  server: { readonly backend: Backend; readonly port: number };
  site: string;
}

const portOf = (server: Server): number => (server.address() as AddressInfo).port;

export const test = base.extend<Journey, Worker>({
  mode: ['fake', { option: true, scope: 'worker' }],

  server: [
    async ({}, use) => {
      const backend = new Backend();
      await use({ backend, port: await backend.start() });
      await backend.stop();
    },
    { scope: 'worker' },
  ],

  site: [
    async ({ mode }, use) => {
      const server = createServer(sirv(`e2e/.builds/${mode}/browser`, { single: true }));
      await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
      await use(`http://localhost:${portOf(server)}`);
      server.closeAllConnections();
      server.close();
    },
    { scope: 'worker' },
  ],

  launchOptions: [
    async ({ launchOptions, server }, use) => {
      // Each worker has a test server of its own behind the address in the settings; there is no outside network.
      const { host } = new URL(settings.apiBaseURL);
      const rules = `MAP ${host} 127.0.0.1:${server.port}, MAP localhost 127.0.0.1, MAP * ~NOTFOUND`;
      await use({
        ...launchOptions,
        executablePath: process.env['CHROME_BIN'],
        args: [`--host-resolver-rules=${rules}`],
      });
    },
    { scope: 'worker' },
  ],

  baseURL: ({ site }, use) => use(site),

  backend: [
    async ({ server: { backend } }, use) => {
      backend.reset();
      await use(backend);
    },
    { auto: true },
  ],

  noPageErrors: [
    async ({ page }, use) => {
      const errors: Error[] = [];
      page.on('pageerror', (error) => errors.push(error));
      await use();
      expect(errors, 'errors that nothing in the page caught').toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
