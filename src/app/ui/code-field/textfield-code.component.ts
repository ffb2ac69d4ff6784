import { Component, ElementRef, afterNextRender, input, model, output, viewChild } from '@angular/core';
import { IonInputOtp } from '@ionic/angular/ion-input-otp';

/** A row of boxes for a one-time code. It takes the focus when it appears. */
@Component({
  selector: 'app-textfield-code',
  imports: [IonInputOtp],
  template: `
    <ion-input-otp
      class="textfield-code-otp text-lg-bold"
      size="small"
      aria-label="Código"
      [class]="state()"
      [length]="length()"
      [disabled]="state() === 'disabled'"
      [value]="value()"
      (ionInput)="value.set($event.detail.value ?? '')"
      (ionComplete)="completed.emit($event.detail.value ?? '')"
    />
  `,
  styleUrl: './textfield-code.component.scss',
  host: { '[style.--boxes]': 'length()' },
})
export class TextfieldCodeComponent {
  readonly length = input.required<number>();
  readonly state = input<'default' | 'error' | 'disabled'>('default');
  readonly value = model('');

  /** The whole code, as soon as every box holds a character. */
  readonly completed = output<string>();

  private readonly control = viewChild.required<unknown, ElementRef<HTMLIonInputOtpElement>>(IonInputOtp, {
    read: ElementRef,
  });

  constructor() {
    // The kit draws its boxes a frame after the element is there.
    afterNextRender(() => requestAnimationFrame(() => this.focus()));
  }

  focus(): void {
    void this.control().nativeElement.setFocus(0);
  }

  reset(): void {
    this.value.set('');
    this.control().nativeElement.value = '';
  }
}
