// `npm run animations`: writes every scene of this folder to src/assets/animations.
import { readdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const notScenes = ['lottie.ts', 'write.ts'];
const scenes = import.meta.dirname;
const assets = join(scenes, '../../src/assets/animations');

for (const file of await readdir(scenes)) {
  if (notScenes.includes(file)) continue;
  const { default: document } = await import(join(scenes, file));
  await writeFile(join(assets, file.replace('.ts', '.json')), JSON.stringify(document));
}
