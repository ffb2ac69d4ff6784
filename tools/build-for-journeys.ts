// The two builds that the browser journeys open: the production build on the test server, the development build on
// the stubs.
import { spawn } from 'node:child_process';

const BUILDS = [
  { mode: 'real', configuration: 'production', settings: 'e2e/settings.json' },
  { mode: 'fake', configuration: 'development', settings: '' },
];

for (const { mode, configuration, settings } of BUILDS) {
  const command = [
    'tools/ng.ts',
    'build',
    configuration,
    `--output-path=e2e/.builds/${mode}`,
    '--stats-json',
  ];
  const build = spawn(process.execPath, command, {
    stdio: 'inherit',
    env: { ...process.env, APP_SETTINGS: settings },
  });
  build.on('exit', (exitCode) => (process.exitCode ||= exitCode ?? 1));
}
