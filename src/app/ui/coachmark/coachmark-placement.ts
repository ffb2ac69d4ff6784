/*
 * Computes where the bubble and its arrow go, from boxes already measured; it touches no element.
 * The bubble is placed first, and the arrow is then worked out from the box the bubble really got.
 */
import { Box, BubblePlace, Size, centredOn, leftBesideTarget } from '../overlay/bubble-place';
import { CoachmarkConfig } from './coachmark-config';

const TO_TARGET = 32;
const TO_PAGE_EDGE = 24;
const ARROW_WIDTH = 28;

export function placeBubble(target: Box, bubble: Size, page: Size, config: CoachmarkConfig): BubblePlace {
  const left = bubbleLeft(target, bubble, page, config);
  if (config.side === 'bottom') return { top: target.bottom + TO_TARGET, left, isAbove: false };
  const above = target.top - bubble.height - TO_TARGET;
  // Measured before the clamp below: a bubble that would start at 8 still stands above, moved to
  // 24.
  if (above <= 0) return { top: target.bottom + TO_PAGE_EDGE, left, isAbove: false };
  return { top: Math.max(above, TO_PAGE_EDGE), left, isAbove: true };
}

function bubbleLeft(target: Box, bubble: Size, page: Size, config: CoachmarkConfig): number {
  // Comes first, so a bubble wider than its target ignores both fixed positions.
  if (bubble.width > target.width) return leftBesideTarget(target, bubble, page.width, 0);
  if (config.leftPosition !== undefined) return config.leftPosition;
  // On a page 390 wide, a rightPosition of 20 puts a bubble of 200 at 170.
  if (config.rightPosition !== undefined) return page.width - config.rightPosition - bubble.width;
  return centredOn(target, bubble);
}

/** The left edge of the arrow, which is half as wide at the far ends of the bubble. */
export function arrowLeft(target: Box, bubble: Box, config: CoachmarkConfig): number {
  if (config.farRightArrow) return bubble.right - ARROW_WIDTH / 2;
  if (config.farLeftArrow) return bubble.left;
  if (config.arrowLeftPosition !== undefined) return bubble.left + config.arrowLeftPosition;
  if (config.arrowRightPosition !== undefined) return bubble.right - config.arrowRightPosition;
  const centre = target.left + target.width / 2;
  // Keeps the arrow's centre 24 px inside either edge, even when the target's centre lies beyond
  // the bubble.
  return Math.min(Math.max(centre, bubble.left + 24), bubble.right - 24) - ARROW_WIDTH / 2;
}
