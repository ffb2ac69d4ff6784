// `npm run assets`: every picture, icon and animation that the code names must be there.
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const src = join(import.meta.dirname, '../src');
/** A path in a text or a style; the first kit leaves "assets/icons/" out before "vantro/". */
const PATH = /(?:assets|(?<=['"`])vantro)\/(?:[\w./-]|\$\{[^}]*\})+\.(?:svg|png|json)\b/g;

const missing = globSync('**/*.{html,scss,ts}', { cwd: src, exclude: ['**/*.test.ts'] }).flatMap((file) =>
  [...readFileSync(join(src, file), 'utf8').matchAll(PATH)]
    .map(([path]) => path.replace(/^vantro/, 'assets/icons/vantro'))
    // Where a part of the name is worked out, one such file must do.
    .filter((path) => globSync(path.replace(/\$\{[^}]*\}/g, '*'), { cwd: src }).length === 0)
    .map((path) => `${file} names ${path}`),
);

if (missing.length > 0) {
  console.error(missing.join('\n'));
  process.exitCode = 1;
}
