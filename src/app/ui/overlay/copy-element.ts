const FRAMES_TO_WAIT = 10;

const nextFrame = (): Promise<number> => new Promise((resolve) => requestAnimationFrame(resolve));

/**
 * A picture of an element, to be put elsewhere in the same page. A plain clone would show Ionic's parts without what
 * they draw for themselves, its inputs twice and canvases blank.
 */
export function copyElement(source: HTMLElement): HTMLElement {
  const copy = source.cloneNode(true) as HTMLElement;
  copyDrawings(source, copy);
  const { color, font, letterSpacing, textAlign } = getComputedStyle(source); // from where the source stands
  Object.assign(copy.style, { color, font, letterSpacing, textAlign });
  Object.assign(copy.style, {
    position: 'absolute',
    boxSizing: 'border-box',
    margin: '0',
    opacity: '1',
    pointerEvents: 'none',
  });
  copy.inert = true;
  return copy;
}

function copyDrawings(source: Element, copy: Element): void {
  const copies = [copy, ...copy.querySelectorAll('*')];
  [source, ...source.querySelectorAll('*')].forEach((original, index) => {
    const twin = copies[index];
    if (!twin || !copy.contains(twin)) return; // what is around it is drawn anew, and it too
    if (original instanceof HTMLCanvasElement) void copyCanvas(original, twin as HTMLCanvasElement);
    else if (original.shadowRoot) void copyShadow(original.shadowRoot, twin);
    else if (original.matches('ion-input, ion-textarea')) {
      const { placeholder, type, value } = original as HTMLIonInputElement;
      twin.replaceChildren(); // it draws its field itself once it is in the page
      Object.assign(twin, { placeholder, type, value });
    }
  });
}

/** Waits until the copy has drawn itself, then shows what the original shows. */
async function copyShadow(source: ShadowRoot, copy: Element): Promise<void> {
  for (let frame = 0; frame < FRAMES_TO_WAIT && !copy.shadowRoot?.childElementCount; frame++)
    await nextFrame();
  const drawing = Array.from(source.childNodes, (node) => node.cloneNode(true));
  copy.shadowRoot?.replaceChildren(...drawing);
  Array.from(copy.shadowRoot?.children ?? []).forEach((child, index) =>
    copyDrawings(source.children[index]!, child),
  );
}

async function copyCanvas(source: HTMLCanvasElement, copy: HTMLCanvasElement): Promise<void> {
  const hasSize = (): boolean => source.width > 0 && source.height > 0;
  for (let frame = 0; frame < FRAMES_TO_WAIT && !hasSize(); frame++) await nextFrame();
  if (!hasSize()) return;
  copy.width = source.width; // which also clears it
  copy.height = source.height;
  copy.getContext('2d')?.drawImage(source, 0, 0);
}
