/** What every browser has, jsdom lacks and parts of the app use at once. Here nothing ever scrolls into view or changes its size. */
class BlindObserver implements IntersectionObserver {
  readonly root = null;
  readonly rootMargin = '';
  readonly scrollMargin = '';
  readonly thresholds = [];
  observe(): void {}
  unobserve(): void {}
  disconnect(): void {}
  takeRecords(): IntersectionObserverEntry[] {
    return [];
  }
}

globalThis.IntersectionObserver ??= BlindObserver;
globalThis.ResizeObserver ??= BlindObserver;

/**
 * Frames run on the real clock, also while a test fakes the timers: Ionic's parts share one queue for all tests, and
 * a frame that never comes stops it for good.
 */
const [later, forget] = [setTimeout, clearTimeout];
globalThis.requestAnimationFrame = (callback) => Number(later(() => callback(performance.now()), 0));
globalThis.cancelAnimationFrame = (frame) => forget(frame);
