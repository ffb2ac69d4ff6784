/*
 * Wraps Ionic's select so that Angular forms can drive it. The form writes its value into the
 * chosen signal, which the template shows; a choice by the user goes the other way, through
 * choose, into the signal and back to the form.
 */
import { Component, booleanAttribute, computed, forwardRef, input, signal } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonSelect } from '@ionic/angular/ion-select';
import { IonSelectOption } from '@ionic/angular/ion-select-option';
import { SelectOption } from './select-option';

/** The legacy kit's choice of one option, as a form control. */
@Component({
  selector: 'app-select',
  imports: [IonSelect, IonSelectOption],
  template: `
    <ion-select
      class="body-1-regular"
      interface="action-sheet"
      cancelText="Cancelar"
      toggleIcon="/assets/icons/arrow-blue.svg"
      justify="space-between"
      [interfaceOptions]="sheet()"
      [class.invalid-input]="errorMessage()"
      [attr.aria-label]="label()"
      [placeholder]="label()"
      [selectedText]="selectedText()"
      [disabled]="disabled()"
      [value]="chosen()"
      (ionChange)="choose($event.detail.value)"
    >
      @for (option of list(); track $index) {
        <ion-select-option [value]="option.value">{{ option.label }}</ion-select-option>
      }
    </ion-select>
    <p class="note body-3-regular" role="status">{{ errorMessage() }}</p>
  `,
  styleUrl: './select-control.component.scss',
  providers: [
    { provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => SelectControlComponent), multi: true },
  ],
})
export class SelectControlComponent implements ControlValueAccessor {
  readonly list = input<readonly SelectOption[]>([]);
  /** Shown while nothing is chosen. */
  readonly label = input<string>();
  /**
   * The transform lets the bare attribute "disabled" count as true.
   */
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly errorMessage = input<string | null>();
  /** Shown instead of the chosen option's label. */
  readonly selectedText = input<string>();

  protected readonly chosen = signal<unknown>(undefined);
  /**
   * Computed, so that the sheet's spoken name follows the label.
   */
  protected readonly sheet = computed(() => ({
    mode: 'ios',
    cssClass: 'action-sheet-small',
    htmlAttributes: { 'aria-label': this.label() },
  }));

  /**
   * These do nothing until a form registers its own, so the select also works without a form.
   */
  private tellForm: (value: unknown) => void = () => undefined;
  private tellFormTouched: () => void = () => undefined;

  /**
   * Doesn't report back to the form, which already knows the value.
   */
  writeValue(value: unknown): void {
    if (value !== null && value !== undefined) this.chosen.set(value);
  }

  registerOnChange(tellForm: (value: unknown) => void): void {
    this.tellForm = tellForm;
  }

  registerOnTouched(tellForm: () => void): void {
    this.tellFormTouched = tellForm;
  }

  /**
   * A choice also counts as touching the field, so the form may show its errors from then on.
   */
  protected choose(value: unknown): void {
    this.chosen.set(value);
    this.tellForm(value);
    this.tellFormTouched();
  }
}
