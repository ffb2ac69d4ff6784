import { Component, booleanAttribute, computed, input } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { Required } from '../required/required';

/** A round button that is nothing but its icon; listen to taps on the element itself. */
@Component({
  selector: 'app-circle-icon-button',
  imports: [IonSpinner],
  template: `
    <button
      type="button"
      class="body-1-semibold"
      [class]="'button-' + role()"
      [class.button-disabled]="disabled()"
      [disabled]="disabled() || loading()"
      [attr.aria-label]="name()"
    >
      @if (loading()) {
        <ion-spinner name="crescent" aria-label="Carregando" />
      } @else {
        <span class="icon" [style.mask-image]="'url(' + iconPath() + ')'"></span>
      }
    </button>
  `,
  styleUrl: './circle-icon-button.component.scss',
  host: { '[attr.role]': 'null', '[attr.aria-label]': 'null' },
})
export class CircleIconButtonComponent {
  @Required readonly iconPath = input<string | null>();
  readonly role = input<'primary' | 'secondary' | 'tertiary'>('primary');
  readonly loading = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  /** What a screen reader calls the button; without it, its icon's file name. */
  readonly ariaLabel = input<string | undefined>(undefined, { alias: 'aria-label' });

  protected readonly name = computed(
    () => this.ariaLabel() ?? /([^/]+)\.svg$/.exec(this.iconPath() ?? '')?.[1],
  );
}
