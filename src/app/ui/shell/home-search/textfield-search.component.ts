import { Component, computed, input, model, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { IconComponent } from '../../icon/icon.component';
import { NativeInputDirective } from '../../native-input/native-input.directive';

/** A pause in typing that long ends a search text. */
const DEBOUNCE_IN_MS = 1000;

@Component({
  selector: 'app-textfield-search',
  imports: [IconComponent, IonInput, NativeInputDirective],
  template: `
    <ion-input
      appNativeInput
      enterkeyhint="search"
      [spokenName]="placeholder()"
      [placeholder]="placeholder()"
      [debounce]="debounce() ? debounceInMs : undefined"
      [value]="value()"
      (ionInput)="onInput($event.detail.value)"
      (keydown.enter)="finish($any($event.target))"
      (ionFocus)="hasFocus.set(true)"
      (ionBlur)="hasFocus.set(false)"
    />
    <app-icon name="pesquisar" size="24" strokeWidth="1.5" color="icon-border-secondary" />
  `,
  styleUrl: './textfield-search.component.scss',
  host: { '[class.has-value]': 'hasValue()', '[class.has-focus]': 'hasFocus()' },
})
export class TextfieldSearchComponent {
  /** Reports the text only once typing has paused. */
  readonly debounce = input(false);
  readonly placeholder = input('');
  readonly value = model('');

  protected readonly debounceInMs = DEBOUNCE_IN_MS;
  protected readonly hasFocus = signal(false);
  protected readonly hasValue = computed(() => this.value().trim() !== '');

  protected onInput(text?: string | null): void {
    this.value.set(text ?? '');
  }

  /** The keyboard's search key waits for no pause, and gives way to what is found. */
  protected finish(field: HTMLInputElement): void {
    this.onInput(field.value);
    field.blur();
  }
}
