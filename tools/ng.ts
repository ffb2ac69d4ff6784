// `node tools/ng.ts build|serve production|development [options]`: Angular's own command, given the settings.
import { createRequire } from 'node:module';
import { readSettings } from './settings.ts';

const [command = '', configuration = '', ...options] = process.argv.slice(2);

try {
  const settings = JSON.stringify(readSettings());
  // Arguments change in place before the CLI loads, because it reads process.argv: `build
  // production` becomes `build --configuration=production --define=APP_PRODUCTION=true`, then the
  // settings as JSON, with the caller's own options last.
  process.argv.splice(
    2,
    Infinity,
    command,
    `--configuration=${configuration}`,
    `--define=APP_PRODUCTION=${configuration === 'production'}`,
    `--define=APP_SETTINGS=${settings}`,
    ...options,
  );
  createRequire(import.meta.url)('@angular/cli/bin/ng.js');
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
