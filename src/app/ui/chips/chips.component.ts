/*
 * Draws an Ionic chip with a label, an optional icon before it and an optional close mark after
 * it. The variant is used twice: as the chip's CSS class and as the key to the one colour that
 * both icons share.
 */
import { Component, computed, input } from '@angular/core';
import { IonChip } from '@ionic/angular/ion-chip';
import type { IconName } from '../icon/icon-name';
import { IconComponent } from '../icon/icon.component';

export type ChipsVariant = 'brand' | 'white' | 'magenta' | 'periwinle' | 'orange';

/**
 * Typed by any string, so that a lookup may give undefined, while `satisfies` still rejects a key
 * that is no variant. 'brand' has no entry and gets the fallback in iconColor.
 */
const ICON_COLORS: Partial<Record<string, string>> = {
  white: 'icon-border-brand',
  magenta: 'magenta-500',
  periwinle: 'periwinkle-blue-600',
  orange: 'icon-border-secondary',
} satisfies Partial<Record<ChipsVariant, string>>;

/** A small label: a filter, a feature. Taps are the page's, also those on the close mark. */
@Component({
  selector: 'app-chips',
  imports: [IconComponent, IonChip],
  template: `
    <ion-chip [class]="variant()">
      @if (iconStart(); as icon) {
        <app-icon [name]="icon" [color]="iconColor()" size="20" />
      }
      <span class="text-md-demibold">{{ label() }}</span>
      @if (closeable()) {
        <app-icon name="fechar" [color]="iconColor()" size="12" />
      }
    </ion-chip>
  `,
  styleUrl: './chips.component.scss',
})
export class ChipsComponent {
  readonly label = input('');
  readonly variant = input<ChipsVariant>('brand');
  readonly closeable = input(false);
  readonly iconStart = input<IconName | null>(null);

  protected readonly iconColor = computed(() => ICON_COLORS[this.variant()] ?? 'text-primary-onbrand');
}
