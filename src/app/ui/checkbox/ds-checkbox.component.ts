/*
 * Wraps Ionic's checkbox so that a parent drives it with one three-way state. The state is split
 * into the checked and indeterminate flags; a tap comes back as a boolean through checkedChange.
 * Nothing here writes the state, so the parent has to pass the new one in.
 */
import { Component, input, output } from '@angular/core';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';

@Component({
  selector: 'app-checkbox',
  imports: [IonCheckbox],
  template: `
    <ion-checkbox
      mode="ios"
      labelPlacement="end"
      [class]="size()"
      [checked]="state() === 'selected'"
      [indeterminate]="state() === 'undefined'"
      [disabled]="disabled()"
      (ionChange)="checkedChange.emit($event.detail.checked)"
    >
      <div class="label">
        @if (label()) {
          <span [class]="labelSize() === 'small' ? 'text-md-regular' : 'text-lg-regular'">{{ label() }}</span>
        }
        <ng-content />
      </div>
    </ion-checkbox>
  `,
  styleUrl: './ds-checkbox.component.scss',
})
export class DsCheckboxComponent {
  /** "undefined" is neither: some of what the box stands for is selected. */
  readonly state = input<'idle' | 'selected' | 'undefined'>('idle');
  /**
   * Goes to the checkbox as its CSS class; the text follows labelSize alone, so the two can
   * differ.
   */
  readonly size = input<'small' | 'medium'>('small');
  readonly labelSize = input<'small' | 'medium'>('medium');
  readonly disabled = input(false);
  readonly label = input('');

  readonly checkedChange = output<boolean>();
}
