/*
 * Shows a copy of the target in a lit box above the dimmed page, with a bubble and an arrow beside
 * it. The opener sets the config, has the component drawn and then calls pointAt, which hands
 * HintFrame the callback that measures and places everything. Positions live in signals that the
 * template reads. Closing goes through HintFrame, which was given emitClose.
 */
import {
  ChangeDetectorRef,
  Component,
  ElementRef,
  computed,
  inject,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { Box, BubblePlace } from '../overlay/bubble-place';
import { copyElement } from '../overlay/copy-element';
import { hexAlpha } from '../overlay/hex-alpha';
import { HintFrame } from '../overlay/hint-frame';
import { CoachmarkConfig } from './coachmark-config';
import { arrowLeft, placeBubble } from './coachmark-placement';

interface Arrow {
  readonly top: number;
  readonly left: number;
}

/** Dims the page, lights up one element of it and says what it is for. */
@Component({
  selector: 'app-coachmark',
  templateUrl: './coachmark.component.html',
  styleUrl: './coachmark.component.scss',
  host: {
    '(click)': 'closeFromBackdrop($event)',
    '(touchstart)': 'closeFromBackdrop($event)',
    '(keydown.escape)': 'hint.close($event)',
  },
})
export class CoachmarkComponent {
  readonly config = input.required<CoachmarkConfig>();
  /** Closed by one of its own controls. */
  readonly emitClose = output();
  /** The link was tapped; the closing follows. */
  readonly emitAction = output();

  /**
   * Has to stand after emitClose, which it reads while the fields are being initialised.
   */
  protected readonly hint = new HintFrame(this.emitClose);
  protected readonly litBox = signal<Box | undefined>(undefined);
  protected readonly place = signal<BubblePlace | undefined>(undefined);
  protected readonly arrow = signal<Arrow | undefined>(undefined);

  /**
   * The config is spread last, so what it sets wins. A key that is present but undefined also
   * replaces its default.
   */
  protected readonly look = computed(() => ({
    titleColor: 'var(--text-brand)',
    titleClass: 'text-md-bold',
    descriptionColor: 'var(--text-brand)',
    descriptionClass: 'text-md-regular',
    actionLabel: 'Não mostrar mais',
    actionColor: 'var(--text-brand)',
    actionClass: 'text-sm-regular',
    highlightPadding: 10,
    bubbleBackgroundColor: 'var(--surface-primary)',
    ...this.config(),
  }));

  /**
   * The alpha digits are appended as text, so the colour has to be a six-digit hex one: '#6E4BFF'
   * with '80' gives '#6E4BFF80'. A `var()` or a named colour would not work here.
   */
  protected readonly backdropColor = computed(() => {
    const { backdropColor = '#6E4BFF', backdropOpacity } = this.config();
    return backdropColor + hexAlpha(backdropOpacity, '80');
  });

  private readonly changes = inject(ChangeDetectorRef);
  private readonly backdrop = viewChild.required<ElementRef<HTMLElement>>('backdrop');
  private readonly highlight = viewChild.required<ElementRef<HTMLElement>>('highlight');
  private readonly bubble = viewChild.required<ElementRef<HTMLElement>>('bubble');

  /** To be called once the coachmark is drawn in its page: what it says decides how large it is. */
  pointAt(target: HTMLElement): void {
    const copy = copyElement(target);
    this.highlight().nativeElement.append(copy);
    this.hint.follow(target, () => this.placeAround(target, copy));
    this.hint.takeFocus(this.bubble().nativeElement);
  }

  /**
   * Clicks and touches inside the bubble reach the host too; only those on the backdrop itself
   * close.
   */
  protected closeFromBackdrop(event: Event): void {
    if (event.target === this.backdrop().nativeElement) this.hint.close(event);
  }

  /**
   * The action goes out before the closing, so an opener hears 'action' first and 'close' second.
   */
  protected act(event: Event): void {
    this.emitAction.emit();
    this.hint.close(event);
  }

  /**
   * Works in two passes. The first draws the bubble at its place; only then can its box be
   * measured again for the arrow. Without the detectChanges in between, the arrow would be set by
   * the bubble's old position.
   */
  private placeAround(target: HTMLElement, copy: HTMLElement): void {
    const bubble = this.bubble().nativeElement;
    const targetBox = this.hint.boxOf(target);
    this.lightUp(copy, targetBox);
    this.place.set(placeBubble(targetBox, this.hint.boxOf(bubble), this.hint.pageSize(), this.config()));
    this.changes.detectChanges();
    const placed = this.hint.boxOf(bubble);
    this.arrow.set({
      top: this.place()?.isAbove ? placed.bottom - 1 : placed.top - 13,
      left: arrowLeft(targetBox, placed, this.config()),
    });
    this.changes.detectChanges();
  }

  /**
   * Widens the lit box by the margin on all sides and moves the copy in by as much, so that it
   * lies exactly over the target. With a margin of 10, a target at 50, 300 of 100 × 40 gives a box
   * at 40, 290 of 120 × 60.
   */
  private lightUp(copy: HTMLElement, { left, top, width, height }: DOMRect): void {
    const margin = this.look().highlightPadding;
    this.litBox.set(new DOMRect(left - margin, top - margin, width + 2 * margin, height + 2 * margin));
    Object.assign(copy.style, {
      top: `${margin}px`,
      left: `${margin}px`,
      width: `${width}px`,
      height: `${height}px`,
    });
  }
}
