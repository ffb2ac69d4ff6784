export type ColorTarget = 'both' | 'stroke' | 'fill';

/** Gives a drawing another colour where it has one; an outline's empty inside stays empty. */
export function recolour(drawing: SVGElement, color: string, target: ColorTarget): void {
  for (const part of [drawing, ...drawing.querySelectorAll('svg, path')]) {
    const stroke = part.hasAttribute('stroke');
    const fill = part.getAttribute('fill');
    if (target !== 'fill' && (stroke || fill === null)) part.setAttribute('stroke', color);
    if (target !== 'stroke' && fill !== null && fill !== 'none') part.setAttribute('fill', color);
  }
}
