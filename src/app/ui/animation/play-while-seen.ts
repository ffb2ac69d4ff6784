import type { AnimationItem, LottiePlayer } from 'lottie-web';
import { prefersStillness } from '../../core/device/prefers-stillness';

/** Each file is read once and kept: the same scenes come back all day. */
const documents = new Map<string, Promise<object>>();

/**
 * Plays the file in the box, from its first frame, while the box is on the screen; returns what ends it. The
 * player's code is loaded when the first box shows. With reduced motion a still picture takes the scene's place.
 */
export function playWhileSeen(box: HTMLElement, src: string, loop: boolean): () => void {
  let animation: AnimationItem | undefined;
  let isAskedFor = false;
  let isSeen = false;
  let isOver = false;

  const show = async (): Promise<void> => {
    const [player, document] = await Promise.all([loadPlayer(), readDocument(src)]);
    if (isOver) return;
    // The player writes into what it plays, hence the copy.
    const animationData = structuredClone(document);
    animation = player.loadAnimation({
      container: box,
      renderer: 'svg',
      loop,
      autoplay: false,
      animationData,
    });
    if (prefersStillness()) showStill(animation, loop);
    else if (isSeen) animation.play();
  };

  const observer = new IntersectionObserver((entries) => {
    isSeen = entries.at(-1)?.isIntersecting ?? false;
    if (isSeen && !isAskedFor) {
      isAskedFor = true;
      // Animations decorate: a page that can't have its drawing is still whole.
      show().catch(() => (isAskedFor = false));
    } else if (!isSeen) animation?.pause();
    else if (!prefersStillness()) animation?.play();
  });
  observer.observe(box);

  return () => {
    isOver = true;
    observer.disconnect();
    animation?.destroy();
  };
}

async function loadPlayer(): Promise<LottiePlayer> {
  return (await import('lottie-web/build/player/lottie_light')).default;
}

function readDocument(src: string): Promise<object> {
  let document = documents.get(src);
  if (!document) {
    document = fetch(src).then((response) => response.json());
    document.catch(() => documents.delete(src));
    documents.set(src, document);
  }
  return document;
}

/** A loop is at its fullest half-way; a scene played once has said all at its end. */
function showStill(animation: AnimationItem, loop: boolean): void {
  animation.goToAndStop(loop ? animation.totalFrames / 2 : animation.totalFrames - 1, true);
}
