/*
 * Draws a filled header with a back arrow and a title, and leaves the choice of where back leads
 * to BackNavigation. The two back inputs are read at the moment of the tap; the others set only
 * text, classes and background.
 */
import { Component, booleanAttribute, inject, input } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { BackNavigation } from '../back/back-navigation.service';

/** The legacy kit's usual page header. */
@Component({
  selector: 'app-bar-with-back-button',
  imports: [IonIcon],
  template: `
    <header
      class="bar filled"
      [class.secondary]="type() === 'secondary'"
      [class.squared]="squared()"
      [class.has-shadow]="applyShadow()"
      [class.no-safe-area]="noSafeArea()"
    >
      <button
        type="button"
        aria-label="Voltar"
        data-test-id="app-bar-navigate-back-button"
        (click)="navigateBack()"
      >
        <ion-icon aria-hidden="true" src="assets/icons/left-arrow.svg" />
      </button>
      <h1 class="body-1-bold">{{ title() }}</h1>
    </header>
  `,
  styleUrl: './app-bar.scss',
  host: {
    '[style.background]': 'containerBackground()',
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
  },
})
export class AppBarWithBackButtonComponent {
  readonly title = input<string>();
  /** A route; it wins over the action. */
  readonly backTo = input<string>();
  /**
   * Called as a plain function, so a method that uses "this" must be bound first.
   */
  readonly backButtonAction = input<() => void>();
  readonly type = input<'primary' | 'secondary' | undefined>('primary');
  /**
   * Passing undefined replaces the default and leaves no inline background.
   */
  readonly containerBackground = input<string | undefined>('var(--ion-background-color)');
  readonly squared = input(false, { transform: booleanAttribute });
  /**
   * On unless turned off; the attribute text "false" also counts as false.
   */
  readonly applyShadow = input(true, { transform: booleanAttribute });
  readonly noSafeArea = input(false, { transform: booleanAttribute });

  private readonly back = inject(BackNavigation);

  /**
   * With neither input set, goBack pops to the page before or opens home.
   */
  navigateBack(): Promise<void> {
    return this.back.goBack({ backTo: this.backTo(), backAction: this.backButtonAction() });
  }
}
