import { PopoverOptions } from './popover-options';

/** A rectangle on screen, in px. */
export type Box = Pick<DOMRect, 'top' | 'bottom' | 'left' | 'right' | 'width' | 'height'>;

interface Size {
  readonly width: number;
  readonly height: number;
}

export interface BubblePlace {
  readonly top: number;
  readonly left: number;
  readonly isAbove: boolean;
}

const TO_TARGET = 20;
const TO_SCREEN_EDGE = 24;

/** Above the target, or below it when asked for or when there is no room above. */
export function placeBubble(target: Box, bubble: Size, screen: Size, options: PopoverOptions): BubblePlace {
  const above = target.top - bubble.height - TO_TARGET;
  const fitsBelow = target.bottom + bubble.height + TO_TARGET < screen.height;
  const isAbove = above > 0 && !(options.popoverBottom && fitsBelow);
  return {
    top: isAbove ? above : target.bottom + TO_TARGET,
    left: bubbleLeft(target, bubble, screen, options),
    isAbove,
  };
}

function bubbleLeft(target: Box, bubble: Size, screen: Size, options: PopoverOptions): number {
  const { popoverLeftPosition: fromLeft, popoverRightPosition: fromRight } = options;
  if (fromLeft !== undefined) return fromLeft;
  if (fromRight !== undefined) return screen.width - fromRight - bubble.width;
  if (bubble.width <= target.width) return target.left + target.width / 2 - bubble.width / 2;

  const atLeftEdge = TO_SCREEN_EDGE;
  const atRightEdge = screen.width - TO_SCREEN_EDGE - bubble.width;
  if (target.left >= screen.width / 2) {
    const endsInsideTarget = target.right - 5 - bubble.width;
    return target.right - bubble.width <= TO_SCREEN_EDGE ? atLeftEdge : endsInsideTarget;
  }
  return target.left >= atRightEdge ? atRightEdge : target.left + 5;
}

/** The line on which the arrow's tip stands: never beside the bubble, wherever a nudge has put that. */
export function arrowCentre(target: Box, bubble: Box, options: PopoverOptions): number {
  const { popoverArrowLeftPosition: fromLeft, popoverArrowRightPosition: fromRight } = options;
  const [first, last] = [bubble.left + 21, bubble.right - 21];
  if (fromLeft !== undefined) return fromLeft > bubble.right ? last : first + fromLeft;
  if (fromRight !== undefined) return bubble.left > last - fromRight ? first : last - fromRight;
  return Math.min(Math.max(target.left + target.width / 2, first), last);
}
