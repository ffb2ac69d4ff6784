import type { IconName } from '../icon/icon-name';

export type DsButtonVariant = 'primary' | 'secondary' | 'text';
export type DsButtonSurface = 'light' | 'brand';
export type DsButtonSize = 'medium' | 'small';
export type DsButtonShape = 'pill' | 'square';

/** One design-system button where buttons come as a list; what it leaves out takes the button's default. */
export interface DsButtonConfig {
  readonly label?: string;
  readonly variant?: DsButtonVariant;
  /** The colour of the background that the button stands on. */
  readonly surface?: DsButtonSurface;
  readonly size?: DsButtonSize;
  readonly shape?: DsButtonShape;
  readonly icon?: IconName;
  readonly loading?: boolean;
  readonly disabled?: boolean;
  readonly onClick?: () => void;
}
