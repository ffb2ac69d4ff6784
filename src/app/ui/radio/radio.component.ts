import { Component, input } from '@angular/core';
import { IonRadio } from '@ionic/angular/ion-radio';

/** One choice of the radio group around it. What the page puts inside belongs to its label, too. */
@Component({
  selector: 'app-radio',
  imports: [IonRadio],
  template: `
    <ion-radio mode="md" labelPlacement="end" justify="start" [value]="value()" [disabled]="disabled()">
      <div class="text-lg-regular" [class.disabled]="disabled()">{{ label() }}<ng-content /></div>
    </ion-radio>
  `,
  styleUrl: './radio.component.scss',
})
export class RadioComponent {
  readonly value = input<unknown>();
  readonly disabled = input(false);
  readonly label = input('');
}
