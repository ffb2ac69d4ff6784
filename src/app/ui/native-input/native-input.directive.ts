import { Directive, ElementRef, effect, inject, input, signal } from '@angular/core';

/** Ties the native input inside the kit's control to its name and to the label and the message that stand outside. */
@Directive({ selector: 'ion-input[appNativeInput]' })
export class NativeInputDirective {
  /** The id by which a label outside names the input; empty without one. */
  readonly appNativeInput = input.required<string>();
  /** What a screen reader calls an input without a label. Its placeholder won't do: the kit lays an empty label around. */
  readonly spokenName = input('');
  /** The id of the message below. */
  readonly describedBy = input('');
  readonly isInvalid = input(false);

  private readonly native = signal<HTMLInputElement | undefined>(undefined);

  constructor() {
    const control = inject<ElementRef<HTMLIonInputElement>>(ElementRef).nativeElement;
    void control.getInputElement().then((native) => this.native.set(native));

    effect(() => {
      const native = this.native();
      if (!native) return;
      if (this.appNativeInput()) {
        native.id = this.appNativeInput();
        native.closest('label')!.htmlFor = native.id; // the kit's own label
      }
      native.ariaLabel = this.spokenName() || null;
      if (this.describedBy()) native.setAttribute('aria-describedby', this.describedBy());
      native.ariaInvalid = String(this.isInvalid());
    });
  }
}
