/*
 * Runs the production build once for each settings file that doesn't fit, and expects it to fail
 * with a sentence that tells what is wrong. Every case writes its own file and hands the path over
 * in APP_SETTINGS, so the cases share nothing.
 */
import { spawnSync } from 'node:child_process';
import { writeFileSync } from 'node:fs';
import { expect, test } from '@playwright/test';

const CASES = [
  { settings: '{ "firebase": { "apiKy": "x" } }', sentence: '"firebase.apiKy" is no setting of this app.' },
  { settings: '{ "appVersion": { "major": "17" } }', sentence: '"appVersion.major" must be a number.' },
  { settings: '{ "firebase": null }', sentence: '"firebase" must be a record.' },
  { settings: '{ "provider": "stub" }', sentence: '"provider" must be one of: real, fake.' },
  { settings: '{ "provider": "fake", }', sentence: "can't be read" },
];

for (const { settings, sentence } of CASES) {
  test(`settings that don't fit stop the build: ${settings}`, ({}, testInfo) => {
    const file = testInfo.outputPath('settings.json');
    writeFileSync(file, settings);

    // The call blocks until the build has ended, so the status and the whole of stderr are there
    // to be read.
    const build = spawnSync(
      process.execPath,
      ['tools/ng.ts', 'build', 'production', '--output-path', testInfo.outputPath('www')],
      {
        env: { ...process.env, APP_SETTINGS: file },
        encoding: 'utf8',
      },
    );

    expect(build.stderr).toContain(sentence);
    expect(build.status).not.toBe(0);
  });
}
