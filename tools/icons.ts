/**
 * Writes the app's icons to src/assets/icons: `npm run icons` after a change to a table of drawings or to an
 * icon package. The tables name each drawing by its source, a slash and the name it has there.
 */
import { JSDOM } from 'jsdom';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import * as brands from 'simple-icons';

const root = join(import.meta.dirname, '..');
const { DOMParser } = new JSDOM().window;

const svg = (viewBox: string, attributes: string, body: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}" ${attributes}>${body}</svg>\n`;

/** A drawing's paths, each with the fill it inherits: recolouring looks at the paths' own attributes. */
function paths(file: string): { viewBox: string; paths: { d: string; fill: string | undefined }[] } {
  const drawing = new DOMParser().parseFromString(
    readFileSync(file, 'utf8'),
    'image/svg+xml',
  ).documentElement;
  const visible = [...drawing.querySelectorAll('path')].filter(
    (path) => path.getAttribute('stroke') !== 'none',
  );
  return {
    viewBox: drawing.getAttribute('viewBox') ?? '0 0 24 24',
    paths: visible.map((path) => ({
      d: path.getAttribute('d') ?? '',
      fill: path.closest('[fill]:not(svg)')?.getAttribute('fill') ?? undefined,
    })),
  };
}

function lines(name: string, fill = ''): string {
  const { viewBox, paths: parts } = paths(join(root, `node_modules/@tabler/icons/icons/outline/${name}.svg`));
  const body = parts.map(({ d }) => `<path${fill} d="${d}"/>`).join('');
  const look = 'fill="none" stroke="currentColor" stroke-linecap="round" stroke-linejoin="round"';
  return svg(viewBox, look, body);
}

/** For icons shown as pictures, which take neither weight nor colour from the page. */
function bold(colour: string): (name: string) => string {
  return (name) => lines(name).replace('"currentColor"', `"${colour}" stroke-width="2"`);
}

function card(look: string, name: string): string {
  const { viewBox, paths: parts } = paths(join(root, `node_modules/payment-icons/min/${look}/${name}.svg`));
  const body = parts.map(
    ({ d, fill }) => `<path fill="${fill ?? 'currentColor'}" fill-rule="evenodd" d="${d}"/>`,
  );
  return svg(viewBox, 'fill="none"', body.join(''));
}

function brand(name: string): string {
  const icon = Object.values(brands).find(({ slug }) => slug === name);
  if (!icon) throw new Error(`no brand mark "${name}"`);
  // A margin around the full-bleed marks gives them the size of the line icons.
  return svg('-2 -2 28 28', 'fill="none"', `<path fill="#${icon.hex}" d="${icon.path}"/>`);
}

const sources: Record<string, (name: string) => string> = {
  outline: (name) => lines(name),
  solid: (name) => lines(name, ' fill="currentColor"'),
  bold: bold('currentColor'),
  'bold-blue': bold('#0e99da'),
  'bold-brand': bold('#5e21d2'),
  'bold-grey': bold('#656565'),
  brand,
  card: (name) => card('single', name),
  'card-plate': (name) => card('mono', name),
  own: (name) => readFileSync(join(root, `tools/icons/${name}.svg`), 'utf8'),
};

function write(table: string, folder: string): void {
  const drawings: Record<string, string> = JSON.parse(readFileSync(join(root, table), 'utf8'));
  for (const [name, drawing] of Object.entries(drawings)) {
    const [source = '', ...rest] = drawing.split('/');
    const file = join(root, folder, `${name}.svg`);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, sources[source]!(rest.join('/')));
  }
}

rmSync(join(root, 'src/assets/icons/ds'), { recursive: true, force: true });
write('src/app/ui/icon/drawings.json', 'src/assets/icons/ds');
// The first kit names its icons by their path.
write('tools/icons/legacy.json', 'src/assets/icons');
