/*
 * Turns a button's inputs into class names, a caption style and an icon colour, and passes taps on
 * through `action`. The derived values are computed signals, so they follow the inputs without any
 * call. Being disabled overrides variant and surface in the look, while loading leaves the classes
 * as they are and just stops taps.
 */
import { Component, computed, input, output } from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';
import { DsButtonShape, DsButtonSize, DsButtonSurface, DsButtonVariant } from './ds-button-config';

@Component({
  selector: 'app-ds-button',
  imports: [IonButton, IonSpinner, IconComponent],
  templateUrl: './ds-button.component.html',
  styleUrl: './ds-button.component.scss',
  host: { '[class.is-disabled]': 'isDisabled()' },
})
export class DsButtonComponent {
  readonly label = input('');
  readonly variant = input<DsButtonVariant>('primary');
  readonly surface = input<DsButtonSurface>('light');
  readonly size = input<DsButtonSize>('medium');
  readonly shape = input<DsButtonShape>('pill');
  readonly icon = input<IconName>();
  readonly loading = input(false);
  readonly isDisabled = input(false);
  /** The icon keeps the colours it was drawn in. */
  readonly isIconColorful = input(false);

  /** A tap on the button while it is neither disabled nor loading. */
  readonly action = output<void>();

  protected readonly takesNoTaps = computed(() => this.isDisabled() || this.loading());

  /**
   * Disabled replaces both the variant and the surface class, so a disabled button has the same
   * colours on any background. With the defaults the list is button, button-primary,
   * surface-light, size-medium, button-pill.
   */
  protected readonly look = computed(() => {
    const colours = this.isDisabled()
      ? ['button-disabled']
      : [`button-${this.variant()}`, `surface-${this.surface()}`];
    return ['button', ...colours, `size-${this.size()}`, `button-${this.shape()}`];
  });

  protected readonly captionType = computed(() =>
    this.size() === 'medium' ? 'display-xs-bold' : 'text-md-bold',
  );

  /**
   * The order of the checks matters: a colourful icon gets no colour even when disabled, and
   * disabled wins over the variant. The last line is reached just for 'secondary' and 'text' on a
   * light surface.
   */
  protected readonly iconColor = computed(() => {
    if (this.isIconColorful()) return undefined;
    if (this.isDisabled()) return 'text-disabled-on-disabled-bg';
    if (this.variant() === 'primary' || this.surface() === 'brand') return 'text-primary-onbrand';
    return this.variant() === 'secondary' ? 'surface-brand' : 'text-brand';
  });

  protected reportTap(): void {
    if (!this.takesNoTaps()) this.action.emit();
  }
}
