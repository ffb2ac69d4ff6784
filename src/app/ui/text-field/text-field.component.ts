/*
 * Wraps Ionic's input in a field that decides what may be typed and keeps `value` in step with the
 * box. Typed characters can be cancelled in `refuseTyping` before they enter; `takeText` then
 * stores the text after a change. With a mask in force, the text is taken as the mask left it.
 * Otherwise `behavior` filters and formats it, and the native input is rewritten when the result
 * differs.
 */
import { Component, OnInit, computed, input, linkedSignal, model, output, signal } from '@angular/core';
import { IonInput } from '@ionic/angular/ion-input';
import { MaskitoDirective } from '@maskito/angular';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';
import { NativeInputDirective } from '../native-input/native-input.directive';
import { findNativeInput, rewriteInput, typedData } from '../native-input/native-input';
import { InputMask } from './input-masks';
import { TypingBehavior, acceptsTyping, formatTyping } from './typing-behavior';

export type TextFieldState = 'default' | 'error' | 'warning' | 'success' | 'disabled';

/**
 * Advances with each field created, even one whose parent binds its own `id`, because the default
 * is built along with the instance. The first field gets "app-text-field-0".
 */
let fields = 0;

@Component({
  selector: 'app-text-field',
  imports: [IonInput, MaskitoDirective, IconComponent, NativeInputDirective],
  templateUrl: './text-field.component.html',
  styleUrl: './text-field.component.scss',
  host: {
    '[attr.id]': 'null', // belongs to the native input
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
    '[class.is-disabled]': 'isDisabled()',
  },
})
export class TextFieldComponent implements OnInit {
  readonly title = input('');
  readonly placeholder = input('');
  readonly leftIcon = input<IconName>();
  readonly rightIcon = input<IconName>();
  readonly helperText = input<string>();
  readonly helperIcon = input<IconName>();
  readonly disabled = input(false);
  readonly type = input<IonInput['type']>('text');
  readonly state = input<TextFieldState>('default');
  readonly behavior = input<TypingBehavior>('default');
  /** Taken once, when the field starts. It replaces the behaviour's own filter and format. */
  readonly mask = input<InputMask | null>();
  /** The element's content is shown at the end of the box. */
  readonly hasContent = input(false);
  readonly inputMode = input<IonInput['inputmode']>();
  readonly id = input(`app-text-field-${fields++}`);
  readonly autocomplete = input<IonInput['autocomplete']>('off');
  readonly maxLength = input<number>();
  readonly enterkeyhint = input<IonInput['enterkeyhint']>();
  readonly value = model('');

  /** After every change made by typing, once `value` holds it. */
  readonly handleChange = output<void>();
  readonly focused = output<void>();
  readonly blurred = output<void>();

  protected readonly hasFocus = signal(false);
  /**
   * Typing and storing both consult this signal, not `mask`, so they keep to the same path even if
   * the parent binds another mask later.
   */
  protected readonly maskInForce = signal<InputMask | null>(null);
  protected readonly isDisabled = computed(() => this.disabled() || this.state() === 'disabled');
  protected readonly helperId = computed(() => `${this.id()}-helper`);
  /** The text in the box: `value`, but for a masked plate, whose hyphen `value` leaves out. */
  protected readonly shownText = linkedSignal(() => this.value());

  protected readonly findNativeInput = findNativeInput;

  ngOnInit(): void {
    // Bound inputs have no value yet while the constructor runs, so the mask can't be read any
    // earlier.
    this.maskInForce.set(this.mask() ?? null);
  }

  protected refuseTyping(event: InputEvent): void {
    const data = typedData(event);
    if (this.maskInForce() || !data) return;

    const { value, selectionStart, selectionEnd } = event.target as HTMLInputElement;
    // Selected text is about to be replaced, so it belongs to neither side. With "ABC1" in the box
    // and "1" selected, `before` is "ABC" and `after` is "", so a typed "2" is judged as the
    // fourth character of a plate. Without a known selection, typing counts as happening at the
    // end.
    const place = {
      before: value.slice(0, selectionStart ?? value.length),
      after: value.slice(selectionEnd ?? value.length),
    };
    if (!acceptsTyping(this.behavior(), data, place)) event.preventDefault();
  }

  /**
   * `isComposing` lets a name keep an accent that still waits for its letter: "Jo~" stays whole
   * during composition, but becomes "Jo" when formatted outside it.
   */
  protected takeText(input: HTMLInputElement, isComposing = false): void {
    if (this.maskInForce()) this.takeMaskedText(input.value);
    else this.takeFormattedText(input, formatTyping(this.behavior(), input.value, isComposing));
    this.handleChange.emit();
  }

  private takeMaskedText(text: string): void {
    this.value.set(this.behavior() === 'plate' ? text.replaceAll('-', '') : text);
    // Must follow the write to `value`, since a change there resets `shownText` to the same text.
    // A masked "ABC-1D23" leaves "ABC1D23" in `value` and keeps its hyphen here; in the other
    // order the hyphen would vanish from the box.
    this.shownText.set(text);
  }

  private takeFormattedText(input: HTMLInputElement, text: string): void {
    // For a plate without a mask, "abc1" comes in as "ABC-1", so the box is rewritten. On this
    // path `value` keeps the hyphen too.
    if (text !== input.value) rewriteInput(input, text);
    this.value.set(text);
  }

  protected showFocus(): void {
    this.hasFocus.set(true);
    this.focused.emit();
  }

  protected showBlur(): void {
    this.hasFocus.set(false);
    this.blurred.emit();
  }
}
