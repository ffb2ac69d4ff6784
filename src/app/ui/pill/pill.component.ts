import { Component, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { TapTargetDirective } from '../tap-target/tap-target.directive';

/** A tag with a close mark, such as an attached file. A tap anywhere on it is the page's. */
@Component({
  selector: 'app-pill',
  hostDirectives: [TapTargetDirective],
  imports: [IonIcon],
  template: `
    <span class="body-3-semibold" [style.width]="widthLabel()">{{ label() }}</span>
    <ion-icon src="assets/icons/close.svg" aria-hidden="true" />
  `,
  styleUrl: './pill.component.scss',
  host: { '[style.color]': 'color()', '[style.background]': 'backgroundColor()' },
})
export class PillComponent {
  readonly color = input('var(--complementary-secondary)');
  readonly backgroundColor = input('var(--complementary-secondary-20)');
  readonly label = input<string>();
  readonly widthLabel = input('70px');
}
