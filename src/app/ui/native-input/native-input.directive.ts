import { Directive, ElementRef, effect, inject, input, signal } from '@angular/core';

/** Reaches what the kit's control keeps to itself: the id and the validity of its native input. */
@Directive({ selector: 'ion-input[appNativeInput]' })
export class NativeInputDirective {
  /** The id by which a label outside names the input. */
  readonly appNativeInput = input.required<string>();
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
      native.ariaInvalid = String(this.isInvalid());
    });
  }
}
