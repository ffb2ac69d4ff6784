import { Component, booleanAttribute, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { BackNavigation } from '../back/back-navigation.service';

/** A legacy page header that lets the page's background through. */
@Component({
  selector: 'app-bar-transparent',
  imports: [IonIcon],
  template: `
    <header class="bar" [class.secondary]="type() === 'secondary'" [class.no-safe-area]="noSafeArea()">
      <button type="button" aria-label="Voltar" (click)="navigateBack()">
        <ion-icon aria-hidden="true" src="assets/icons/left-arrow.svg" />
      </button>
      @if (icon(); as icon) {
        <h1 class="heading-4-bold with-icon">
          <img [src]="icon" alt="" width="40" height="40" />
          <span>{{ title() }}</span>
        </h1>
      } @else {
        <h1 class="body-1-bold" [style.color]="headerTextColor()">{{ title() }}</h1>
      }
    </header>
  `,
  styleUrl: './app-bar.scss',
  host: {
    '[style.background]': 'containerBackground()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class AppBarTransparentComponent {
  readonly title = input<string>();
  /** A route; it wins over the action. */
  readonly backTo = input<string>();
  readonly backButtonAction = input<() => void>();
  readonly type = input<'primary' | 'secondary' | undefined>('primary');
  readonly containerBackground = input<string>();
  /** The path of a drawing that stands beside the title. */
  readonly icon = input<string>();
  readonly headerTextColor = input<string | undefined>('var(--main-secondary-80)');
  readonly noSafeArea = input(false, { transform: booleanAttribute });

  private readonly back = inject(BackNavigation);

  navigateBack(): Promise<void> {
    return this.back.goBack({ backTo: this.backTo(), backAction: this.backButtonAction() });
  }
}
