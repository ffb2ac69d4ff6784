import { Component, ElementRef, computed, effect, inject, input, signal } from '@angular/core';
import { iconDrawing } from './drawings';
import type { IconName } from './icon-name';
import { ColorTarget, recolour } from './recolour';

/** The width of the field that every icon is drawn on. */
const GRID = 24;

/** An icon of the set, drawn inline so that a design token can colour it. */
@Component({
  selector: 'app-icon',
  template: '',
  styles: `
    :host {
      display: flex;
      flex-shrink: 0;
    }
  `,
  host: {
    'aria-hidden': 'true',
    '[attr.slot]': 'slot()',
    '[style.width.px]': 'width() || size()',
    '[style.height.px]': 'height() || size()',
    '[style.stroke-width.px]': 'lineWidth()',
  },
})
export class IconComponent {
  readonly name = input.required<IconName | ''>();
  /** A design token; without one the drawing keeps its own colours. */
  readonly color = input<string>();
  readonly colorTarget = input<ColorTarget>('both');
  readonly strokeWidth = input(1, { transform: (width?: string | number) => width ?? 1 });
  readonly slot = input<string>();
  readonly size = input('20', { transform: (size?: string) => size ?? '20' });
  readonly width = input<string>();
  readonly height = input<string>();

  /** In the drawing's own units: a small icon is drawn smaller, but with lines as strong as a large one's. */
  protected readonly lineWidth = computed(
    () => Number(this.strokeWidth()) * Math.max(1, GRID / Number(this.width() || this.size())),
  );

  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly drawing = signal<SVGElement | undefined>(undefined);

  constructor() {
    effect(() => void this.draw(this.name()));
    effect(() => {
      const [drawing, color] = [this.drawing(), this.color()];
      if (drawing && color) recolour(drawing, `var(--${color})`, this.colorTarget());
    });
  }

  /** The old drawing stays until the new one is here, so that a toggled icon doesn't blink. */
  private async draw(name: IconName | ''): Promise<void> {
    const drawing = name ? await iconDrawing(name) : undefined;
    if (name !== this.name()) return;
    const copy = drawing?.cloneNode(true) as SVGElement | undefined;
    copy?.setAttribute('width', '100%');
    copy?.setAttribute('height', '100%');
    this.host.replaceChildren(...(copy ? [copy] : []));
    this.drawing.set(copy);
  }
}
