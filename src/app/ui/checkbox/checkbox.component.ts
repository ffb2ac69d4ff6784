import {
  Component,
  booleanAttribute,
  computed,
  forwardRef,
  input,
  linkedSignal,
  output,
} from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonCheckbox } from '@ionic/angular/ion-checkbox';

/** The legacy kit's checkbox, by itself or as a form control. Its content is the label. */
@Component({
  selector: 'app-checkbox',
  imports: [IonCheckbox],
  templateUrl: './checkbox.component.html',
  styleUrl: './checkbox.component.scss',
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => CheckboxComponent), multi: true }],
  host: {
    '[attr.id]': 'null', // belongs to the box
    '[attr.role]': 'null', // the look's name is no role that a screen reader knows
    '[class]': '"checkbox-" + role()',
    '[class.checkbox-invalid]': '!!errorMessage()',
  },
})
export class CheckboxComponent implements ControlValueAccessor {
  readonly role = input<'primary' | 'blue'>('primary');
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly errorMessage = input<string | null>();
  readonly id = input<string>();
  readonly checked = input(false, { transform: booleanAttribute });
  readonly rounded = input(false, { transform: booleanAttribute });
  readonly transform = input('translateY(2px)');
  readonly dataTestId = input<string>();
  readonly alignItems = input('center');
  /** The label holds links: a tap on it leaves the box alone. */
  readonly hasLinks = input(false, { transform: booleanAttribute });
  readonly noMargin = input(false, { transform: booleanAttribute });

  /** Silent once a form is bound, which hears of each change instead. */
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- the name that pages know
  readonly onCheckedChange = output<boolean>();

  protected readonly isChecked = linkedSignal(() => this.checked());
  protected readonly isDisabled = linkedSignal(() => this.disabled());
  protected readonly alignment = computed(() => (this.alignItems().includes('start') ? 'start' : 'center'));

  private tellOwner = (isChecked: boolean): void => this.onCheckedChange.emit(isChecked);
  protected tellFormTouched: () => void = () => undefined;

  writeValue(isChecked: boolean | null): void {
    this.isChecked.set(!!isChecked);
  }

  registerOnChange(tellForm: (isChecked: boolean) => void): void {
    this.tellOwner = tellForm;
  }

  registerOnTouched(tellForm: () => void): void {
    this.tellFormTouched = tellForm;
  }

  setDisabledState(isDisabled: boolean): void {
    this.isDisabled.set(isDisabled);
  }

  /** A tap on the label. */
  toggleClick(): void {
    if (!this.isDisabled() && !this.hasLinks()) this.takeState(!this.isChecked());
  }

  protected takeState(isChecked: boolean): void {
    this.isChecked.set(isChecked);
    this.tellOwner(isChecked);
  }
}
