// Writes every scene of this folder to src/assets/animations: npm run animations
import { readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const notScenes = ['lottie.mjs', 'write.mjs'];
const scenes = import.meta.dirname;
const assets = join(scenes, '../../src/assets/animations');

for (const file of await readdir(scenes)) {
  if (notScenes.includes(file)) continue;
  const { default: document } = await import(join(scenes, file));
  await writeFile(join(assets, file.replace('.mjs', '.json')), JSON.stringify(document));
}
