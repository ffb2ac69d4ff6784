import { Component, effect, input, output, signal, viewChild } from '@angular/core';
import { IonRadioGroup } from '@ionic/angular/ion-radio-group';
import { IconComponent } from '../icon/icon.component';
import { SafeHtmlPipe } from '../html/safe-html.pipe';
import { RadioComponent } from '../radio/radio.component';
import { RadioItem } from './radio-item';

/** A list of which the user picks one row, or none. */
@Component({
  selector: 'app-list-item-radio',
  imports: [IconComponent, IonRadioGroup, RadioComponent, SafeHtmlPipe],
  templateUrl: './list-item-radio.component.html',
  styleUrl: './list-item-radio.component.scss',
})
export class ListItemRadioComponent {
  readonly items = input.required<RadioItem[]>();
  /** Chosen whenever nothing else is, also after the user has cleared the choice. */
  readonly initialValue = input<string | null>(null);
  /** The chosen row's value, or '' when the user has cleared the choice. */
  readonly selectedChange = output<string>();

  private readonly group = viewChild.required(IonRadioGroup);
  private readonly selected = signal('');

  constructor() {
    effect(() => {
      const selected = this.selected() || this.initialValue() || '';
      this.selected.set(selected);
      // Not bound in the template: the group clears itself at a tap, which a binding that stays the same won't undo.
      this.group().value = selected || undefined;
    });
  }

  protected iconColor({ isDisabled }: RadioItem): string {
    return isDisabled ? 'icon-border-disabled' : 'icon-border-default';
  }

  protected choose(value: string | undefined): void {
    this.selected.set(value ?? '');
    this.selectedChange.emit(value ?? '');
  }
}
