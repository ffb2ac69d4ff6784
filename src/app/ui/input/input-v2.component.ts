import {
  Component,
  DestroyRef,
  ElementRef,
  booleanAttribute,
  computed,
  forwardRef,
  inject,
  input,
  linkedSignal,
  output,
  viewChild,
} from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { IonInput } from '@ionic/angular/ion-input';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import { MaskitoDirective } from '@maskito/angular';
import { findNativeInput, rewriteInput, typedData } from '../native-input/native-input';
import { NativeInputDirective } from '../native-input/native-input.directive';
import { formatReais } from '../text-field/reais';
import { isNameText, keepNameCharacters } from '../text-field/typing-behavior';
import { toPlainAscii } from './clean-text';
import { maskFromPattern } from './pattern-mask';

let fields = 0;

/** The legacy kit's text field, by itself or as a form control. It cleans whatever is typed, but for passwords. */
@Component({
  selector: 'app-input-v2',
  imports: [IonInput, IonSpinner, MaskitoDirective, NativeInputDirective],
  templateUrl: './input-v2.component.html',
  styleUrl: './input-v2.component.scss',
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => InputV2Component), multi: true }],
  host: {
    '[attr.id]': 'null', // belongs to the native input
    '[attr.role]': 'null', // the look's name is no role that a screen reader knows
  },
})
export class InputV2Component implements ControlValueAccessor {
  readonly label = input<string>();
  readonly labelStyle = input<'hidden'>();
  readonly value = input<string | null | undefined>('');
  readonly placeholder = input('');
  readonly iconPath = input<string>();
  readonly iconPosition = input<'start' | 'end'>('start');
  readonly role = input<'primary' | 'secondary'>('primary');
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly errorMessage = input<string | null>();
  readonly type = input<IonInput['type'] | 'file'>('text');
  readonly id = input(`app-input-v2-${fields++}`);
  readonly position = input<'floating' | 'stacked'>('floating');
  /** A pattern such as "99999-999", or one with a date format: "99/99::MM/yy". */
  readonly mask = input<string | null>();
  readonly maxLength = input<string | number>('2000');
  readonly isPasswordField = input(false, { transform: booleanAttribute });
  readonly autocapitalize = input('off');
  readonly clearInput = input(false, { transform: booleanAttribute });
  readonly debounce = input(0);
  /** Shown as a plate, in capitals; the value keeps the letters as they were typed. */
  readonly isPlate = input(false, { transform: booleanAttribute });
  readonly allCaps = input(false, { transform: booleanAttribute });
  readonly counter = input(false, { transform: booleanAttribute });
  readonly autocomplete = input<IonInput['autocomplete']>('off');
  readonly inputMode = input<IonInput['inputmode']>();
  readonly loading = input(false, { transform: booleanAttribute });
  readonly maskCurrency = input(false, { transform: booleanAttribute });
  readonly paddingLabel = input('0px 4px');
  readonly paddingIcon = input('0px 4px');
  /** Letters, blanks, apostrophes and hyphens only; accents stay. */
  readonly onlyText = input(false, { transform: booleanAttribute });

  /** The new text after each change made by typing. */
  readonly valueChange = output<string>();
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- the name that pages know
  readonly onFocus = output<void>();
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- the name that pages know
  readonly onClickIcon = output<void>();

  protected readonly text = linkedSignal(() => this.value() ?? '');
  /** What the input shows: `text`, or what is being typed and doesn't count yet, such as a blank at the end. */
  protected readonly shownText = linkedSignal(() => this.text());
  protected readonly isDisabled = linkedSignal(() => this.disabled());
  protected readonly message = linkedSignal(() => this.errorMessage() ?? '');
  protected readonly shownType = linkedSignal(() => this.type() as IonInput['type']);
  protected readonly isStacked = computed(() => this.position() === 'stacked' || this.placeholder() !== '');
  protected readonly noteId = computed(() => `${this.id()}-note`);
  protected readonly engineMask = computed(() => {
    const mask = this.mask();
    return mask ? maskFromPattern(mask, (message) => this.message.set(message)) : null;
  });

  protected readonly findNativeInput = findNativeInput;

  private readonly isSecret = computed(() => this.isPasswordField() || this.type() === 'password');
  private readonly control = viewChild<unknown, ElementRef<HTMLIonInputElement>>(IonInput, {
    read: ElementRef,
  });
  private tellForm: (text: string) => void = () => undefined;
  protected tellFormTouched: () => void = () => undefined;

  constructor() {
    const start = setTimeout(() => this.formatFirstAmount(), 1); // once a form has written its value
    inject(DestroyRef).onDestroy(() => clearTimeout(start));
  }

  writeValue(text: string | null): void {
    this.text.set(text ?? '');
    this.shownText.set(this.text());
  }

  registerOnChange(tellForm: (text: string) => void): void {
    this.tellForm = tellForm;
  }

  registerOnTouched(tellForm: () => void): void {
    this.tellFormTouched = tellForm;
  }

  setDisabledState(isDisabled: boolean): void {
    this.isDisabled.set(isDisabled);
  }

  /** Focuses the field once a tap or a closing keyboard has settled. */
  setFocus(): void {
    setTimeout(() => void this.control()?.nativeElement.setFocus(), 300);
  }

  /** Empties the shown text only; neither `value` nor the form changes. */
  clearInputValue(): void {
    this.setValue('');
  }

  /** Changes the shown text only; neither `value` nor the form changes. */
  setValue(text: string): void {
    this.shownText.set(text);
  }

  showHidePassword(): void {
    this.shownType.update((type) => (type === 'password' ? 'text' : 'password'));
  }

  formatCurrency(text: unknown): string {
    return typeof text === 'string' ? formatReais(text).replace('\u00A0', ' ') : '';
  }

  protected refuseTyping(event: InputEvent): void {
    if (this.onlyText() && !isNameText(typedData(event))) event.preventDefault();
  }

  /** A debounced text is taken late; until then no redraw may bring the old one back. */
  protected keepDebounced(typed: string): void {
    if (this.debounce()) this.shownText.set(typed);
  }

  protected takeText(control: HTMLIonInputElement, isComposing: boolean): void {
    const typed = String(control.value ?? '');
    const text = this.clean(typed);
    const isChanged = text !== this.text();
    // A blank at the end may be followed by another word, and an accent by its letter.
    const mayStay = typed.trimEnd() === text || (isComposing && !isChanged);
    if (typed !== text && !mayStay) rewriteInput(control.querySelector('input')!, text);
    this.text.set(text);
    this.shownText.set(mayStay ? typed : text);
    if (isChanged) this.report(text); // last: the page may answer with another text
  }

  private clean(typed: string): string {
    if (this.isSecret()) return typed;
    const text = this.onlyText() ? keepNameCharacters(typed) : toPlainAscii(typed);
    return this.maskCurrency() ? this.formatCurrency(text) : text;
  }

  private report(text: string): void {
    this.valueChange.emit(text);
    this.tellForm(text);
  }

  private formatFirstAmount(): void {
    if (!this.maskCurrency() || !this.text()) return;
    this.text.update((text) => this.formatCurrency(text));
    this.report(this.text());
  }
}
