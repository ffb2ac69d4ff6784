import { Component, booleanAttribute, computed, input } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';

export type ButtonRole =
  'primary' | 'secondary' | 'fine-secondary' | 'white' | 'primary-reverse' | 'test' | 'link' | 'link-reverse';

/** The legacy kit's button. Its content is the caption; listen to taps on the element itself. */
@Component({
  selector: 'app-button',
  imports: [IonSpinner],
  templateUrl: './button.component.html',
  styleUrl: './button.component.scss',
  host: {
    '[attr.role]': 'null', // the look's name is no role that a screen reader knows
    '[class.link]': 'isLink() && !linkNoMargin()',
  },
})
export class ButtonComponent {
  readonly role = input<ButtonRole>('primary');
  readonly loading = input(false, { transform: booleanAttribute });
  readonly disabled = input(false, { transform: booleanAttribute });
  readonly textAlign = input<'left' | 'right' | 'center' | undefined>('center');
  readonly fontSize = input<string | undefined>('normal');
  readonly fontWeight = input('bold');
  readonly buttonHeight = input<'normal' | 'small' | undefined>('normal');
  readonly square = input(false, { transform: booleanAttribute });
  /** A legacy colour token with its leading dashes. */
  readonly fontColorVariable = input<string>();
  readonly padding = input<string>();
  readonly dataTestId = input<string>();
  /** The name of a drawing in assets/icons. */
  readonly icon = input<string>();
  readonly linkNoMargin = input(false, { transform: booleanAttribute });

  protected readonly isLink = computed(() => this.role().startsWith('link'));

  protected readonly look = computed(() => [
    'body-1-semibold',
    `button-${this.role()}`,
    `text-${this.textAlign() ?? 'center'}`,
  ]);

  protected readonly captionType = computed(() => {
    const step = { small: 3, normal: 2 }[this.fontSize() ?? ''] ?? 1;
    return `body-${step}-${this.fontWeight()}`;
  });

  protected readonly captionColor = computed(() => {
    const token = this.fontColorVariable();
    return token && `var(${token})`;
  });
}
