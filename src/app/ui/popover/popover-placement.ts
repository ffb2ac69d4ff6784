import { Box, BubblePlace, Size, centredOn, leftBesideTarget } from '../overlay/bubble-place';
import { PopoverOptions } from './popover-options';

const TO_TARGET = 20;
const INSIDE_TARGET = 5;

/** Above the target, or below it when asked for or when there is no room above. */
export function placeBubble(target: Box, bubble: Size, page: Size, options: PopoverOptions): BubblePlace {
  const above = target.top - bubble.height - TO_TARGET;
  const fitsBelow = target.bottom + bubble.height + TO_TARGET < page.height;
  const isAbove = above > 0 && !(options.popoverBottom && fitsBelow);
  return {
    top: isAbove ? above : target.bottom + TO_TARGET,
    left: bubbleLeft(target, bubble, page, options),
    isAbove,
  };
}

function bubbleLeft(target: Box, bubble: Size, page: Size, options: PopoverOptions): number {
  const { popoverLeftPosition: fromLeft, popoverRightPosition: fromRight } = options;
  if (fromLeft !== undefined) return fromLeft;
  if (fromRight !== undefined) return page.width - fromRight - bubble.width;
  if (bubble.width <= target.width) return centredOn(target, bubble);
  return leftBesideTarget(target, bubble, page.width, INSIDE_TARGET);
}

/** The line on which the arrow's tip stands: never beside the bubble, wherever a nudge has put that. */
export function arrowCentre(target: Box, bubble: Box, options: PopoverOptions): number {
  const { popoverArrowLeftPosition: fromLeft, popoverArrowRightPosition: fromRight } = options;
  const [first, last] = [bubble.left + 21, bubble.right - 21];
  if (fromLeft !== undefined) return fromLeft > bubble.right ? last : first + fromLeft;
  if (fromRight !== undefined) return bubble.left > last - fromRight ? first : last - fromRight;
  return Math.min(Math.max(target.left + target.width / 2, first), last);
}
