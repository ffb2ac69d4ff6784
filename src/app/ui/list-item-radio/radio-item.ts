import type { IconName } from '../icon/icon-name';

/** One row of a list of choices. */
export interface RadioItem {
  /** What the row stands for; no two rows of a list have the same. */
  readonly value: string;
  /** HTML: some of its characters may have a colour of their own. */
  readonly label: string;
  readonly iconStart?: IconName;
  /** Gives the row a help icon. */
  readonly tooltip?: string;
  readonly isHighlighted?: boolean;
  readonly isDisabled?: boolean;
}
