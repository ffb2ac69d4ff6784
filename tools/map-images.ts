// `npm run map-images`: draws the pins and tags of the map, which the phone's map takes as bitmaps only.
import { chromium } from '@playwright/test';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.ts';

/**
 * Width and height are in CSS pixels; the PNG has three times as many each way, so 38 by 43
 * becomes 114 by 129.
 */
interface Picture {
  readonly width: number;
  readonly height: number;
  /**
   * The inside of the svg element. It may use the shadow filter and the text classes, which the
   * page around it defines.
   */
  readonly drawing: string;
}

/**
 * The skin fills the pin's body, the rim outlines it, and the sign colours what stands in its
 * head.
 */
interface Look {
  readonly skin: string;
  readonly rim: string;
  readonly sign: string;
}

const root = join(import.meta.dirname, '..');
const assets = join(root, 'src/assets');
const purple = '#5e21d2';
// Dark enough for white letters.
const colours = { green: '#1e7a35', orange: '#c2410c' };

const looks = {
  park: { skin: purple, rim: '#fff', sign: '#fff' },
  unselected: { skin: '#b79dff', rim: '#fff', sign: '#fff' },
  destination: { skin: '#ec602a', rim: '#fff', sign: '#fff' },
  reverse: { skin: '#fff', rim: purple, sign: purple },
} satisfies Record<string, Look>;

/**
 * Like the key and the flag, this is drawn on a field of 24 by 24. The pin moves that field by -12
 * and -32.5, which brings its middle, 12 and 12, to 0 and -20.5, the centre of the round head.
 */
const mark =
  'M5.8 7.2h3.3l2.9 6.1 2.9-6.100h3.300l-4.8 9.700q-1.4 1.7-2.8 0ZM12 5.400a1.9 1.9 0 1 1 0 3.8 1.9 1.9 0 1 1 0-3.800Z';
const logo = ({ sign }: Look): string => `<path fill="${sign}" d="${mark}"/>`;
/**
 * The key is made of strokes, so the sign's colour goes to the stroke and the fill stays empty.
 */
const key = ({ sign }: Look): string =>
  `<path fill="none" stroke="${sign}" stroke-width="2.2" stroke-linecap="round" stroke-linejoin="round"
    d="M10.8 12.8 17 6.600m-2.2 2.2 2 2M9 17.200a2.7 2.7 0 1 1 0-5.4 2.7 2.7 0 0 1 0 5.400Z"/>`;

const flag = ({ sign }: Look): string => `<circle cx="12" cy="12" r="5.5" fill="${sign}"/>`;

/** A park's pin, its tip on the point. */
const pin = (x: number, y: number, look: Look = looks.park, sign = logo): string => `
  <g transform="translate(${x} ${y})">
    <path fill="${look.skin}" stroke="${look.rim}" stroke-width="1.5"
      d="M0 0c-4-7-15.5-11-15.5-20.5a15.5 15.5 0 0 1 31 0C15.5-11 4-7 0 0Z"/>
    <g transform="translate(-12 -32.5)">${sign(look)}</g>
  </g>`;

/**
 * Goes before the pin in the drawing, since later shapes cover earlier ones.
 */
const shadow = (x: number, y: number): string =>
  `<ellipse cx="${x}" cy="${y}" rx="8" ry="3" fill="#240545" opacity=".3"/>`;

/**
 * The outer ellipse reaches twice the radius to the sides but one radius up and down, as if lying
 * on the ground. Each picture with a halo is exactly one radius higher than the halo's centre: 110
 * and 25 make 135. A larger radius alone would be cut off below.
 */
const halo = (x: number, y: number, radius: number): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${radius * 2}" ry="${radius}" fill="${purple}" opacity=".18"/>
   <ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${radius / 2}" fill="${purple}" opacity=".25"/>`;

/** What is said of a park, in a bubble that points at its pin: a title and the lines below it. */
function bubble(x: number, width: number, [title = '', ...lines]: string[], colour: string): string {
  const height = 27 + lines.length * 16;
  // The height tells the title from the lines: the title stands at 20, the first line at 36.
  const text = (line: string, at: number): string =>
    `<text x="${x}" y="${at}" text-anchor="middle" class="${at > 20 ? 'line' : 'title'}">${line}</text>`;
  // The pointer starts one unit above the lower edge of the box, so no seam shows. The filter is
  // on the group, which gives box and pointer one shadow together.
  return `
    <g filter="url(#shadow)" fill="${colour}">
      <rect x="${x - width / 2}" y="2" width="${width}" height="${height}" rx="11"/>
      <path d="M${x - 6} ${height + 1}h12l-6 6Z"/>
    </g>
    <g fill="#fff">${text(title, 20)}${lines.map((line, at) => text(line, 36 + at * 16)).join('')}</g>`;
}

/** A pin alone: 38 by 43, its tip at 20, 37. */
const single = (look?: Look, sign?: typeof logo): Picture => ({
  width: 38,
  height: 43,
  drawing: shadow(20, 38) + pin(20, 37, look, sign),
});

/** A bubble above its pin, whose tip is at the lower edge. */
const tag = (width: number, x: number, colour: string, ...lines: string[]): Picture => {
  // The title counts among the lines here. The height of 93 has room for a title and one line; a
  // third would push the bubble down to 66, over the pin's top at 57.
  const height = lines.length > 1 ? 93 : 75;
  return {
    width,
    height,
    drawing: bubble(x, lines.length > 1 ? width - 8 : 112, lines, colour) + pin(x, height),
  };
};

/** The last picture serves every park from 550 metres on. */
const distance = (step: number): string => (step === 600 ? 'a mais de 500 m' : `a ${step} m`);

/**
 * Each key is the path of the PNG below src/assets, without its ending.
 */
const pictures: Record<string, Picture> = {
  'icons/pin-unselected': single(looks.unselected),
  'illustrations/vantro-pin': single(),
  'illustrations/vantro-pin-vallet': single(looks.park, key),
  'illustrations/map-pin-reverse': single(looks.reverse),
  'illustrations/destiny-pin': {
    width: 105,
    height: 88,
    drawing:
      halo(54, 76, 12) + bubble(54, 70, ['Destino'], colours.orange) + pin(54, 76, looks.destination, flag),
  },
  'illustrations/map-tag-best-price': tag(160, 80, colours.green, 'Melhor preço'),
  'illustrations/map-tag-exact-match': {
    width: 123,
    height: 112,
    drawing:
      halo(62, 100, 12) +
      bubble(62, 115, ['No seu destino', 'É só estacionar'], purple) +
      pin(62, 100, looks.reverse),
  },
  'illustrations/map-tag-exact-match-price': {
    width: 123,
    height: 135,
    drawing:
      halo(62, 110, 25) +
      bubble(62, 115, ['No seu destino', 'e com o melhor', 'preço da região'], colours.green) +
      pin(62, 110, looks.reverse),
  },
};

// Three tags for each step. The step stays in the file's name even for 600, whose text gives no
// such number.
for (const step of [100, 200, 300, 400, 500, 600]) {
  const away = distance(step);
  pictures[`illustrations/map-tag-closest-${step}`] = tag(123, 62, purple, 'Mais próximo', away);
  pictures[`illustrations/map-tag-ideal-${step}`] = tag(
    185,
    92,
    colours.green,
    'Mais perto, melhor preço',
    away,
  );
  pictures[`illustrations/map-tag-recommended-${step}`] = tag(139, 68, colours.orange, 'Recomendado', away);
}

/** Parks that crowd; the more, the larger. */
for (const count of [10, 20, 50, 100, 200, 500, 1000]) {
  // The size follows the number of digits, not the count itself: 10, 20 and 50 are all 42 wide,
  // 100 to 500 are 50, and 1000 is 58.
  const size = 26 + 8 * `${count}`.length;
  const middle = size / 2;
  pictures[`illustrations/map-cluster-${count}`] = {
    width: size,
    height: size,
    drawing: `
      <circle cx="${middle}" cy="${middle}" r="${middle}" fill="${purple}" opacity=".22"/>
      <circle cx="${middle}" cy="${middle}" r="${middle - 5}" fill="${purple}" stroke="#fff" stroke-width="1.5"/>
      <text x="${middle}" y="${middle + 4.5}" text-anchor="middle" class="title" fill="#fff">${count}+</text>`,
  };
}

/**
 * The font travels inside the page as base64, because a page filled by setContent has no folder
 * from which a relative path could load it.
 */
const font = (weight: number): string => {
  const file = join(root, `node_modules/@fontsource/figtree/files/figtree-latin-${weight}-normal.woff2`);
  return `@font-face { font-family: Figtree; font-weight: ${weight}; src: url(data:font/woff2;base64,${readFileSync(file, 'base64')}); }`;
};

/**
 * The two weights embedded here are the ones that the text classes use; a class with another
 * weight needs its own font call. The filter's area extends past the bubble, further below than
 * above, so that the shadow isn't clipped.
 */
const page = ({ width, height, drawing }: Picture): string => `
  <style>
    ${font(600)} ${font(700)}
    body { margin: 0; }
    svg { display: block; }
    .title { font: 700 13px Figtree; }
    .line { font: 600 12px Figtree; }
  </style>
  <svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <filter id="shadow" x="-10%" y="-10%" width="120%" height="130%">
      <feDropShadow dy="1" stdDeviation="1.5" flood-color="#240545" flood-opacity=".35"/>
    </filter>
    ${drawing}
  </svg>`;

/**
 * Without a path, Playwright launches its own browser.
 */
const browser = await chromium.launch({ executablePath: await findBrowser() });
/**
 * One tab serves all the pictures, as each setContent replaces the page before it.
 */
const tab = await browser.newPage({ deviceScaleFactor: 3 });
for (const [name, picture] of Object.entries(pictures)) {
  await tab.setContent(page(picture));
  // Without this wait the screenshot could catch the text in a fallback font, or before it is
  // drawn.
  await tab.evaluate('document.fonts.ready');
  // Leaves out the page's white ground, so that the map shows around the pin.
  await tab.locator('svg').screenshot({ path: join(assets, `${name}.png`), omitBackground: true });
}
// A browser left open would keep the script from ending.
await browser.close();
