/*
 * Builds the animation that Ionic plays between two pages. One parent animation carries duration
 * and easing, and the parts for the entering page, its toolbar and, on the way back, the leaving
 * page run as its children.
 */
import { AnimationController } from '@ionic/angular/animation-controller';

type Animation = ReturnType<AnimationController['create']>;

const OFFSET = 'translateY(40px)';
const IN_PLACE = 'translateY(0px)';
const FORWARD = { duration: 280, easing: 'cubic-bezier(0.36,0.66,0.04,1)' };
const BACK = { duration: 200, easing: 'cubic-bezier(0.47,0,0.745,0.715)' };

interface TransitionOptions {
  readonly direction?: 'back' | 'forward';
  readonly duration?: number;
  readonly enteringEl: HTMLElement;
  readonly leavingEl?: HTMLElement;
}

/**
 * Ionic may hand over a wrapper, so the page is looked for among its direct children; failing
 * that, the element itself is animated.
 */
function pageRootOf(element: HTMLElement): HTMLElement {
  if (element.classList.contains('ion-page')) return element;
  return (
    element.querySelector<HTMLElement>(':scope > .ion-page, :scope > ion-nav, :scope > ion-tabs') ?? element
  );
}

/** Pages rise into place; going back, the page that is left sinks away from the one beneath it. */
export function pageTransitionAnimation(_outlet: HTMLElement, options: TransitionOptions): Animation {
  const animations = new AnimationController();
  const isBack = options.direction === 'back';
  const timing = isBack ? BACK : FORWARD;
  const enteringPage = pageRootOf(options.enteringEl);

  const entering = animations
    .create()
    .addElement(enteringPage)
    .fill('both')
    .beforeRemoveClass('ion-page-invisible');
  // A duration of 0 counts as none given and takes the default: 200 ms back, 280 ms otherwise.
  const transition = animations
    .create()
    .duration(options.duration || timing.duration)
    .easing(timing.easing)
    .addAnimation(entering);

  // Going back, the entering page stays still, as it already lies beneath the one that sinks.
  if (!isBack) entering.fromTo('transform', OFFSET, IN_PLACE).fromTo('opacity', 0.01, 1);

  const toolbar = enteringPage.querySelector('ion-toolbar');
  if (toolbar) transition.addAnimation(animations.create().addElement(toolbar));

  if (isBack && options.leavingEl) {
    const leavingPage = pageRootOf(options.leavingEl);
    const leaving = animations
      .create()
      .addElement(leavingPage)
      .fromTo('transform', IN_PLACE, OFFSET)
      .fromTo('opacity', 1, 0)
      .onFinish((step) => {
        // Step 1 means played to the end. A back gesture that is let go early ends at 0, and the
        // page must then stay visible.
        if (step === 1) leavingPage.style.setProperty('display', 'none');
      });
    transition.addAnimation(leaving);
  }
  return transition;
}
