/** What a coachmark says, about which element, and how it looks. Colours and lengths are CSS texts, numbers px. */
export interface CoachmarkConfig {
  /** The id of the element in the page that it lights up. */
  readonly id: string;
  /** Once marked as seen under this key, it is not shown again. It never marks itself. */
  readonly storageKey?: string;
  readonly instantOpen?: boolean;
  /** The element to put it into; else the page on top. */
  readonly pageSelector?: string;

  readonly title?: string;
  readonly titleColor?: string;
  readonly titleClass?: string;
  readonly description?: string;
  readonly descriptionColor?: string;
  readonly descriptionClass?: string;
  readonly hideAction?: boolean;
  readonly actionLabel?: string;
  readonly actionColor?: string;
  readonly actionClass?: string;

  /** Where the bubble stands; one without room above goes below. */
  readonly side?: 'top' | 'bottom';
  /** Distances from the page's edges, for a bubble that is no wider than its element. */
  readonly leftPosition?: number;
  readonly rightPosition?: number;
  /** Distances of the arrow from the bubble's edges. */
  readonly arrowLeftPosition?: number;
  readonly arrowRightPosition?: number;
  /** A right-angled arrow at the very end of the bubble. */
  readonly farLeftArrow?: boolean;
  readonly farRightArrow?: boolean;

  readonly highlightPadding?: number;
  readonly highlightBackgroundColor?: string;
  readonly highlightBorderRadius?: string;
  readonly highlightShadow?: string;
  readonly backdropColor?: string;
  /** 0 to 1. */
  readonly backdropOpacity?: number | string;
  readonly backdropBlur?: string;
  readonly bubbleBackgroundColor?: string;
  readonly padding?: string;
  readonly gap?: string;
  readonly maxWidth?: string;
}
