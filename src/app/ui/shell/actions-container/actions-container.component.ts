/*
 * Lays out a column of buttons from a list of configs and sends each tap back to the page. Entries
 * with hideButton are skipped, the rest have their fields bound to a button. A tap reaches
 * runAction, which either emits a name or runs the entry's callback.
 */
import { Component, input, output } from '@angular/core';
import { ButtonComponent } from '../../button/button.component';
import { ActionButtonConfig } from './action-button-config';

/** The column of buttons at the foot of a legacy page. */
@Component({
  selector: 'app-actions-container',
  imports: [ButtonComponent],
  template: `
    <div [style.gap.px]="gap()" [style.padding]="padding()">
      @for (button of buttons(); track $index) {
        @if (!button.hideButton) {
          <app-button
            [role]="button.role"
            [loading]="button.loading"
            [disabled]="button.disabled"
            [textAlign]="button.textAlign"
            [fontSize]="button.fontSize"
            [buttonHeight]="button.buttonHeight"
            [square]="button.square"
            [dataTestId]="button.dataTestId"
            [fontColorVariable]="button.fontColorVariable"
            [icon]="button.icon"
            [linkNoMargin]="button.role === 'link'"
            (click)="runAction(button)"
          >
            {{ button.label }}
          </app-button>
        }
      }
    </div>
  `,
  styles: `
    :host {
      display: block;
      padding-bottom: var(--ion-safe-area-bottom, 0px);
    }

    :host(.fixed) {
      position: fixed;
      bottom: 0;
      left: 0;
      width: 100%;
    }

    :host(.sticky) {
      position: sticky;
      bottom: 0;
    }

    :host(.has-shadow) {
      box-shadow: 0 -4px 11px rgb(0 0 0 / 10%);
    }

    div {
      display: flex;
      flex-direction: column;
    }
  `,
  host: {
    '[class.fixed]': 'isFixed()',
    '[class.sticky]': 'isSticky()',
    '[class.has-shadow]': 'boxShadow()',
    '[style.background]': 'backgroundColor()',
  },
})
export class ActionsContainerComponent {
  /**
   * Tracked by position, so a reordered list rebinds the buttons in place instead of moving them.
   */
  readonly buttons = input<readonly ActionButtonConfig[]>([]);
  readonly backgroundColor = input('var(--ion-background-color)');
  /**
   * May stay true beside isSticky: both classes are then set, and the later .sticky rule, of equal
   * weight, decides the position.
   */
  readonly isFixed = input<boolean | undefined>(true);
  readonly isSticky = input<boolean | undefined>(false);
  readonly boxShadow = input<boolean | undefined>(false);
  /**
   * Goes on the inner box; the host adds the phone's safe area below it.
   */
  readonly padding = input('24px');
  /** In px. */
  readonly gap = input(16);

  /** The name of the action that the tapped button asks for. */
  readonly actionNameEmit = output<string>();

  /**
   * An empty actionName counts as none, so onClick runs. An entry with neither does nothing when
   * tapped.
   */
  protected runAction({ actionName, onClick }: ActionButtonConfig): void {
    if (actionName) this.actionNameEmit.emit(actionName);
    else onClick?.();
  }
}
