import { Directive, ElementRef, effect, inject, input, signal } from '@angular/core';

/** Ties the native input inside the kit's control to the label and the message that stand outside. */
@Directive({ selector: 'ion-input[appNativeInput]' })
export class NativeInputDirective {
  /** The id by which a label outside names the input. */
  readonly appNativeInput = input.required<string>();
  /** The id of the message below. */
  readonly describedBy = input.required<string>();
  readonly isInvalid = input(false);

  private readonly native = signal<HTMLInputElement | undefined>(undefined);

  constructor() {
    const control = inject<ElementRef<HTMLIonInputElement>>(ElementRef).nativeElement;
    void control.getInputElement().then((native) => this.native.set(native));

    effect(() => {
      const native = this.native();
      if (!native) return;
      native.id = this.appNativeInput();
      native.closest('label')!.htmlFor = native.id; // the kit's own label, laid around the input
      native.setAttribute('aria-describedby', this.describedBy());
      native.ariaInvalid = String(this.isInvalid());
    });
  }
}
