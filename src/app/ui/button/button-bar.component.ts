import { Component, input } from '@angular/core';
import { DsButtonConfig } from './ds-button-config';
import { DsButtonComponent } from './ds-button.component';

/** A row or a stack of buttons at the foot of a page, a sheet or a dialog. */
@Component({
  selector: 'app-button-bar',
  imports: [DsButtonComponent],
  template: `
    @if (title()) {
      <h2 class="text-lg-demibold">{{ title() }}</h2>
    }
    <div class="buttons" [class.vertical]="type() === 'vertical'">
      @for (button of buttons(); track $index) {
        <app-ds-button
          [label]="button.label ?? ''"
          [variant]="button.variant ?? 'primary'"
          [surface]="button.surface ?? 'light'"
          [size]="button.size ?? 'medium'"
          [shape]="button.shape ?? 'pill'"
          [icon]="button.icon"
          [loading]="button.loading ?? false"
          [isDisabled]="button.disabled ?? false"
          (action)="button.onClick?.()"
        />
      }
    </div>
  `,
  styleUrl: './button-bar.component.scss',
  host: {
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
    '[class.has-shadow]': 'hasShadow()',
    '[style.background]': '"var(--" + background() + ")"',
  },
})
export class ButtonBarComponent {
  readonly title = input('');
  /** A design token by its bare name. */
  readonly background = input('surface-primary');
  readonly type = input<'horizontal' | 'vertical'>('horizontal');
  readonly buttons = input.required<readonly DsButtonConfig[]>();
  readonly hasShadow = input(true);
}
