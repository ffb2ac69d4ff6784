import type { IconName } from '../../../ui/icon/icon-name';

/** One way into a service on the home page. */
export interface HomeShortcutCard {
  /** Of the card's place in the page, for who points at it. */
  readonly id?: string;
  /** The small heading above the card; empty, it keeps the cards of a row level. */
  readonly section: string;
  /** No two cards have the same. */
  readonly title: string;
  readonly icon: IconName;
  readonly iconStrokeWidth?: string;
  readonly variant: 'brand' | 'light';
  readonly isDisabled: boolean;
  readonly showActionIcon?: boolean;
  readonly showTagButton?: boolean;
  readonly nameTagButton?: string;
  /** Also of a greyed card: it decides by itself what a tap does. */
  readonly onClick: () => void;
}
