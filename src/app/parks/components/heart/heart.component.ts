/*
 * Draws the same path twice, once filled and once as an outline. The state only switches a class
 * on the svg, leaving the look to the stylesheet, and strokeColor reaches the outline alone.
 */
import { Component, input } from '@angular/core';

const HEART =
  'M12.5 18.4 10.9 17C5.3 12 1.6 8.8 1.6 5c0-2.6 2.1-4.6 4.8-4.6 2.4 0 4.4 1.3 6.1 3.4C14.2 1.7 16.2.4 18.6.4c2.7 0 4.8 2 4.8 4.6 0 3.8-3.7 7-9.3 12z';

/** A heart that fills with a beat. */
@Component({
  selector: 'app-heart',
  template: `
    <svg width="20" height="18" viewBox="0 0 25 20" aria-hidden="true" [class.is-on]="state()">
      <path class="filled" [attr.d]="heart" />
      <path class="outline" [attr.d]="heart" [style.stroke]="strokeColor()" />
    </svg>
  `,
  styleUrl: './heart.component.scss',
})
export class HeartComponent {
  readonly state = input(false);
  readonly strokeColor = input('black');

  protected readonly heart = HEART;
}
