import type { IconName } from './icon-name';

const loaded = new Map<string, Promise<SVGElement | undefined>>();

const networkIsBack = (): Promise<unknown> =>
  new Promise((resolve) => addEventListener('online', resolve, { once: true }));

async function load(name: IconName): Promise<SVGElement | undefined> {
  const file = `assets/icons/ds/${name}.svg`;
  const response = await fetch(file).catch((error: unknown) => {
    if (navigator.onLine) throw error;
    return networkIsBack().then(() => fetch(file)); // only a browser has to fetch it
  });
  const drawing = new DOMParser().parseFromString(await response.text(), 'image/svg+xml').documentElement;
  return drawing instanceof SVGElement ? drawing : undefined;
}

/** The drawing of an icon, read once for all who show it; nothing when it can't be had now. */
export function iconDrawing(name: IconName): Promise<SVGElement | undefined> {
  let drawing = loaded.get(name);
  if (!drawing) {
    drawing = load(name).catch(() => {
      loaded.delete(name); // the next icon of that name asks again
      return undefined;
    });
    loaded.set(name, drawing);
  }
  return drawing;
}
