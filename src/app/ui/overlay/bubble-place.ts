/** A rectangle, in px. */
export type Box = Pick<DOMRect, 'top' | 'bottom' | 'left' | 'right' | 'width' | 'height'>;
export type Size = Pick<Box, 'width' | 'height'>;

const TO_PAGE_EDGE = 24;

export interface BubblePlace {
  readonly top: number;
  readonly left: number;
  readonly isAbove: boolean;
}

/** The left edge of a bubble wider than its target: it starts or ends with it, `inset` px inside, on the page. */
export function leftBesideTarget(target: Box, bubble: Size, pageWidth: number, inset: number): number {
  if (target.left >= pageWidth / 2) {
    const endsWithTarget = target.right - bubble.width;
    return endsWithTarget <= TO_PAGE_EDGE ? TO_PAGE_EDGE : endsWithTarget - inset;
  }
  const atRightEdge = pageWidth - TO_PAGE_EDGE - bubble.width;
  return target.left >= atRightEdge ? atRightEdge : target.left + inset;
}

export function centredOn(target: Box, bubble: Size): number {
  return target.left + target.width / 2 - bubble.width / 2;
}
