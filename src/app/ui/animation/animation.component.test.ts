/*
 * Checks how an animation behaves as its box comes into view and leaves it, using the real lottie
 * player in a simulated page. Fetch, the canvas context and IntersectionObserver are replaced; the
 * tests then call the captured observer callbacks themselves and look at the animations that
 * loadAnimation returned.
 */
import { TestBed } from '@angular/core/testing';
import type { LottiePlayer } from 'lottie-web';
import type { MockInstance } from 'vitest';
import celebration from '../../../assets/animations/celebration.json';
import { AnimationComponent } from './animation.component';
import { celebrationAnimation } from './celebration-animation';

describe('AnimationComponent', () => {
  // The callbacks of the observers created so far, one for each box.
  let seers: ((entries: object[]) => void)[];
  let read: ReturnType<typeof vi.fn>;
  let played: MockInstance<LottiePlayer['loadAnimation']>;

  beforeEach(async () => {
    seers = [];
    read = vi.fn(async () => Response.json(celebration));
    vi.stubGlobal('fetch', read);
    // A plain function, since an arrow function can't be called with new; the object it returns
    // takes the instance's place.
    vi.stubGlobal('IntersectionObserver', function (see: (entries: object[]) => void) {
      seers.push(see);
      return { observe: vi.fn(), disconnect: vi.fn() };
    });
    // lottie-web uses a canvas context while its module loads, so this has to stand before the
    // import below.
    const context = { fillRect: vi.fn() } as unknown as RenderingContext;
    vi.spyOn(HTMLCanvasElement.prototype, 'getContext').mockReturnValue(context);
    const { default: player } = await import('lottie-web/build/player/lottie_light');
    // The spy still calls through, so its results hold the real animations.
    played = vi.spyOn(player, 'loadAnimation');
  });

  afterEach(() => {
    vi.unstubAllGlobals();
    vi.restoreAllMocks();
  });

  const preferStillness = (matches: boolean): void => void vi.stubGlobal('matchMedia', () => ({ matches }));
  const show = (isIntersecting: boolean): void => seers.forEach((see) => see([{ isIntersecting }]));

  const scenes = (): { isPaused: boolean; currentFrame: number }[] =>
    played.mock.results.map(({ value: { isPaused, currentFrame } }) => ({ isPaused, currentFrame }));

  async function create(src: string): Promise<HTMLElement> {
    const fixture = TestBed.createComponent(AnimationComponent);
    fixture.componentRef.setInput('src', src);
    await fixture.whenStable();
    return fixture.nativeElement;
  }

  it('plays while it is seen, reads a file shown twice only once and leaves nothing behind', async () => {
    preferStillness(false);
    const boxes = [await create(celebrationAnimation), await create(celebrationAnimation)];
    // Both boxes exist but neither has been seen, so nothing may have been read yet.
    expect(read).not.toHaveBeenCalled();

    show(true);
    await vi.waitFor(() => boxes.forEach((box) => expect(box.querySelector('svg')).not.toBeNull()));
    expect(read).toHaveBeenCalledTimes(1);
    expect(scenes().map(({ isPaused }) => isPaused)).toEqual([false, false]);

    show(false);
    expect(scenes().map(({ isPaused }) => isPaused)).toEqual([true, true]);

    TestBed.resetTestingModule();
    // Destroying the components runs the effect's cleanup; a destroyed lottie animation has a null
    // renderer.
    expect(played.mock.results.map(({ value }) => value.renderer)).toEqual([null, null]);
  });

  it('shows a still picture from the middle of a loop when less motion is wanted', async () => {
    preferStillness(true);
    // Each test uses its own file, because documents already read stay cached between tests.
    const box = await create('assets/animations/still.json');
    show(true);
    await vi.waitFor(() => expect(box.querySelector('svg')).not.toBeNull());
    show(false);
    show(true);
    // Frame 40 is half of totalFrames, as showStill picks for a loop, the default. Leaving and
    // coming back must not start it.
    expect(scenes()).toEqual([{ isPaused: true, currentFrame: 40 }]);
  });

  it('shows the drawing at the next look when it could not be had at the first', async () => {
    preferStillness(false);
    read.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    const box = await create('assets/animations/late.json');
    show(true);
    await vi.waitFor(() => expect(read).toHaveBeenCalledTimes(1));
    // The failed read clears isAskedFor a little later, so the box is shown again and again until
    // a look triggers the second read.
    await vi.waitFor(() => {
      show(true);
      expect(box.querySelector('svg')).not.toBeNull();
    });
  });
});
