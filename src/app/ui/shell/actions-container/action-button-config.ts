import type { ButtonRole } from '../../button/button.component';

/** A legacy button where buttons come as a list. */
export interface ActionButtonConfig {
  readonly label: string;
  readonly role: ButtonRole;
  readonly loading?: boolean;
  readonly disabled?: boolean;
  readonly textAlign?: 'left' | 'right' | 'center';
  readonly fontSize?: string;
  readonly buttonHeight?: 'normal' | 'small';
  readonly square?: boolean;
  readonly dataTestId?: string;
  /** A legacy colour token with its leading dashes. */
  readonly fontColorVariable?: string;
  /** The name of a drawing in assets/icons. */
  readonly icon?: string;
  readonly hideButton?: boolean;
  /** A tap reports this name and leaves `onClick` alone. */
  readonly actionName?: string;
  readonly onClick?: () => void;
}
