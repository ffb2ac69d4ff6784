/*
 * Renders the icon against a stubbed fetch and checks its colours and its size. The loader keeps
 * each drawing for the life of the module, so tests that show the same name share one parsed
 * drawing; they stay independent because the component recolours its own copy.
 */
import { TestBed } from '@angular/core/testing';
import { IconComponent } from './icon.component';

/**
 * Three kinds of path: one with a stroke and an empty inside, one with only a fill, and one with
 * neither attribute.
 */
const DRAWING = `<svg xmlns="http://www.w3.org/2000/svg" fill="none">
  <path id="outline" stroke="#111" fill="none"/><path id="surface" fill="#222"/><path id="bare"/></svg>`;

describe('app-icon', () => {
  // Makes a new Response for each call, since a body can be read only once.
  beforeEach(() => vi.stubGlobal('fetch', () => Promise.resolve(new Response(DRAWING))));
  afterEach(() => vi.unstubAllGlobals());

  async function icon(inputs: Record<string, string>): Promise<{
    element: HTMLElement;
    set: (changes: Record<string, string | undefined>) => Promise<void>;
    colors: () => (string | null | undefined)[];
  }> {
    const fixture = TestBed.createComponent(IconComponent);
    const element: HTMLElement = fixture.nativeElement;
    const set = async (changes: Record<string, string | undefined>): Promise<void> => {
      for (const [name, value] of Object.entries(changes)) fixture.componentRef.setInput(name, value);
      await fixture.whenStable();
      // The drawing arrives through promises of its own, so the helper waits for the svg itself
      // and then once more for the effect that colours it.
      await vi.waitFor(() => expect(element.querySelector('svg')).toBeTruthy());
      await fixture.whenStable();
    };
    // Six values: stroke and fill of the outline, then of the surface, then of the bare path; null
    // means that the attribute is absent.
    const colors = (): (string | null | undefined)[] =>
      ['#outline', '#surface', '#bare'].flatMap((part) =>
        ['stroke', 'fill'].map((name) => element.querySelector(part)?.getAttribute(name)),
      );
    await set(inputs);
    return { element, set, colors };
  }

  // A path without a fill attribute counts as a line: with "both" the bare one gains a stroke of
  // var(--a) and its fill stays null, while with "fill" it is left alone.
  it.each([
    ['both', ['var(--a)', 'none', null, 'var(--a)', 'var(--a)', null]],
    ['stroke', ['var(--a)', 'none', null, '#222', 'var(--a)', null]],
    ['fill', ['#111', 'none', null, 'var(--a)', null, null]],
  ])('colours %s: lines as lines, surfaces as surfaces', async (colorTarget, colors) => {
    expect((await icon({ name: 'home', color: 'a', colorTarget })).colors()).toEqual(colors);
  });

  it('takes a later colour, and keeps it when the colour goes', async () => {
    const { set, colors } = await icon({ name: 'home', color: 'a' });
    await set({ color: 'b' });
    expect(colors()[0]).toBe('var(--b)');
    await set({ color: undefined });
    expect(colors()[0]).toBe('var(--b)');
  });

  it('is 20 px unless told otherwise, each way by itself', async () => {
    const { element } = await icon({ name: 'home', width: '24' });
    expect([element.style.width, element.style.height]).toEqual(['24px', '20px']);
  });
});
