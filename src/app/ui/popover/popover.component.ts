/*
 * Draws a bubble beside one element of the page, with an arrow towards it and a copy of the
 * element on top of the backdrop. The creator sets the options, lets the view render and then
 * calls pointAt, which measures, places the bubble, draws the arrows and moves the focus. Sizes
 * come from the rendered page, so these steps can't change places. The ways to close it all go
 * through the shared hint frame, which was given emitClose.
 */
import {
  ChangeDetectorRef,
  Component,
  DestroyRef,
  ElementRef,
  computed,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { BubblePlace } from '../overlay/bubble-place';
import { copyElement } from '../overlay/copy-element';
import { hexAlpha } from '../overlay/hex-alpha';
import { HintFrame } from '../overlay/hint-frame';
import { SeenHints } from '../overlay/seen-hints';
import { iconFile } from '../toast/toast-icons';
import { PopoverOptions } from './popover-options';
import { arrowCentre, placeBubble } from './popover-placement';

/** Two triangles, the smaller one on the other, draw an arrow with an outline. */
interface Arrow {
  readonly id: string;
  readonly color?: string;
  /**
   * Half the width: the arrow starts this far left of its tip.
   */
  readonly half: number;
  readonly top: number;
  readonly left: number;
}

/** A bubble that explains one element of the page, which stands out from the covered rest. */
@Component({
  selector: 'app-popover',
  imports: [IonIcon],
  templateUrl: './popover.component.html',
  styleUrl: './popover.component.scss',
  host: {
    '(click)': 'closeFromBackdrop($event)',
    '(touchstart)': 'closeFromBackdrop($event)',
    '(keydown.escape)': 'hint.close($event)',
  },
})
export class PopoverComponent {
  readonly options = input.required<PopoverOptions>();
  readonly emitClose = output();

  protected readonly hint = new HintFrame(this.emitClose);
  protected readonly closeIcon = iconFile('vantro/close.svg');
  /**
   * Undefined until pointAt has measured the bubble.
   */
  protected readonly place = signal<BubblePlace | undefined>(undefined);
  protected readonly arrows = signal<readonly Arrow[]>([]);

  /**
   * Defaults come first, so whatever the options name replaces them.
   */
  protected readonly look = computed(() => ({
    popoverColor: '#ffffff',
    popoverBgColor: '#0e99da',
    popoverBorderColor: '#0e99da',
    popoverGap: '5px',
    popoverPadding: '16px',
    popoverTitleFontClass: 'body-1-bold',
    popoverFontClass: 'body-3-regular',
    ...this.options(),
  }));

  protected readonly backdropColor = computed(() => {
    const { bgColorPopoverComponent: color = '#AAAAAA', opacityPopoverComponent: opacity } = this.options();
    return color + hexAlpha(opacity, '4D'); // no colour at all after a name such as "transparent"
  });

  /** Keeps the text clear of the close icon. */
  protected readonly rightReserve = computed(() => {
    // A padding of "16px" reserves 16 + 8 = 24; one that doesn't start with a number counts as 16.
    // Without a close icon nothing is reserved.
    const padding = parseInt(this.look().popoverPadding, 10);
    return this.options().hidePopoverIconClone ? 0 : (Number.isNaN(padding) ? 16 : padding) + 8;
  });

  private readonly changes = inject(ChangeDetectorRef);
  private readonly destroyRef = inject(DestroyRef);
  private readonly seenHints = inject(SeenHints);
  private readonly backdrop = viewChild.required<ElementRef<HTMLElement>>('backdrop');
  private readonly bubble = viewChild.required<ElementRef<HTMLElement>>('bubble');

  /** To be called once the popover is drawn in its page: what it says decides how large it is. */
  pointAt(target: HTMLElement): void {
    const options = this.options();
    const bubble = this.bubble().nativeElement;
    // Measured before liftOut hides the target and lays the copy over this same box.
    const targetBox = this.hint.boxOf(target);
    this.place.set(placeBubble(targetBox, this.hint.boxOf(bubble), this.hint.pageSize(), options));
    // Moves the bubble to its place now, since drawArrows measures it again there.
    this.changes.detectChanges();
    this.arrows.set(this.drawArrows(targetBox));
    if (!options.hidePopoverClone) this.liftOut(target, targetBox);
    // Renders the arrows, which were set after the last pass, before the focus moves.
    this.changes.detectChanges();
    this.hint.takeFocus(bubble);
  }

  protected async neverShowAgain(event: Event): Promise<void> {
    const { storageKey } = this.options();
    // Waits for the mark before closing; if that fails, the popover stays open. Without a key it
    // just closes.
    if (storageKey) await this.seenHints.mark('popoverControl', storageKey);
    this.hint.close(event);
  }

  protected closeFromBackdrop(event: Event): void {
    // Taps inside the bubble reach the host as well, but their target is another element, so they
    // don't close it.
    if (event.target === this.backdrop().nativeElement) this.hint.close(event);
  }

  private drawArrows(target: DOMRect): Arrow[] {
    const bubble = this.hint.boxOf(this.bubble().nativeElement);
    const { popoverArrowWidth: outline = 12, popoverBgColor, popoverBorderColor } = this.look();
    // The fill is 2 smaller on each side, which leaves the outline visible: with 12 and a centre
    // of 195, the outline starts at 183 and the fill at 185.
    const fill = outline - 2;
    const centre = arrowCentre(target, bubble, this.options());
    const isBelowBubble = this.place()?.isAbove;
    // Both arrows overlap the bubble by 1, so no gap shows between them. Under a bubble that ends
    // at 380 they start at 379; over one that starts at 180, an outline of 12 starts at 180 + 1 -
    // 24 = 157.
    const top = (half: number): number => (isBelowBubble ? bubble.bottom - 1 : bubble.top + 1 - 2 * half);
    return [
      { id: 'popoverArrow', color: popoverBgColor, half: fill, top: top(fill), left: centre - fill },
      {
        id: 'popoverArrowBorder',
        color: popoverBorderColor,
        half: outline,
        top: top(outline),
        left: centre - outline,
      },
    ];
  }

  private liftOut(target: HTMLElement, { top, left, width, height }: DOMRect): void {
    // Copied before the target turns transparent, so that the copy can't take over that opacity.
    const copy = copyElement(target);
    if (this.options().highlightedElementIsInput) {
      copy.querySelectorAll<HTMLElement>('label, ion-label').forEach((label) => {
        label.style.visibility = 'hidden'; // without it the field would leave its place
      });
    }
    copy.style.zIndex = '9999';
    Object.assign(copy.style, {
      top: `${top}px`,
      left: `${left}px`,
      width: `${width}px`,
      height: `${height}px`,
    });
    this.backdrop().nativeElement.after(copy);
    // Only the inline opacity is kept, and it is put back when the popover is destroyed, however
    // that comes about.
    const { opacity } = target.style;
    target.style.opacity = '0'; // else it shines, blurred, through a copy without a background
    this.destroyRef.onDestroy(() => (target.style.opacity = opacity));
  }
}
