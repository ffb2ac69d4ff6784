/*
 * Wraps a native checkbox in its label and reports a change to the parent, which keeps the value:
 * isChecked is an input and does not follow the tap by itself.
 */
import { Component, input, output } from '@angular/core';

/** A switch with its label. */
@Component({
  selector: 'app-toggle',
  template: `
    <label class="text-md-regular">
      <input
        type="checkbox"
        role="switch"
        [checked]="isChecked()"
        [disabled]="isDisabled()"
        (change)="checkedChange.emit($any($event.target).checked)"
      />
      {{ label() }}
    </label>
  `,
  styleUrl: './toggle.component.scss',
})
export class ToggleComponent {
  readonly label = input('');
  readonly isDisabled = input(false);
  readonly isChecked = input(false);
  readonly checkedChange = output<boolean>();
}
