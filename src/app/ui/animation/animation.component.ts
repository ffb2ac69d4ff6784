import { Component, ElementRef, effect, inject, input } from '@angular/core';
import { playWhileSeen } from './play-while-seen';

/** A moving drawing. Its box takes the width it is given; the height follows from the drawing. */
@Component({
  selector: 'app-animation',
  template: '',
  styles: ':host { display: block; }',
  host: {
    '[attr.role]': "label() ? 'img' : null",
    '[attr.aria-label]': 'label() || null',
    '[attr.aria-hidden]': "label() ? null : 'true'",
  },
})
export class AnimationComponent {
  /** A Lottie file: one of `assets/animations/`, or a partner's address. */
  readonly src = input.required<string>();
  readonly loop = input(true);
  /** What a screen reader says; most animations only decorate and need none. */
  readonly label = input('');

  private readonly box = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  constructor() {
    effect((onCleanup) => onCleanup(playWhileSeen(this.box, this.src(), this.loop())));
  }
}
