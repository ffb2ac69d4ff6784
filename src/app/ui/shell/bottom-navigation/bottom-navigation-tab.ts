import type { IconName } from '../../icon/icon-name';

export interface BottomNavigationTab {
  /** The label; no two tabs of a bar have the same. */
  readonly name: string;
  readonly icon: IconName;
  /** The tab of the page on screen: the page says so, a tap changes nothing. */
  readonly isActive: boolean;
  readonly onClick?: () => void;
}
