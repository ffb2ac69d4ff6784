/** What a popover says, about which element, and how it looks. Lengths and colours are CSS texts. */
export interface PopoverOptions {
  /** The id of the element in the page that it points at. */
  readonly id: string;
  /** Once marked as seen under this key, it is never shown again. */
  readonly storageKey?: string;
  readonly instantOpen?: boolean;
  /** The element to put it into; else the page on top. */
  readonly pageSelector?: string;

  readonly popoverTitle?: string;
  readonly text?: string;
  /** Offers "Não mostrar mais", which marks the storage key. */
  readonly doNotShow?: boolean;
  readonly hidePopoverIconClone?: boolean;

  readonly popoverColor?: string;
  readonly popoverBgColor?: string;
  readonly popoverBorderColor?: string;
  readonly popoverGap?: string;
  readonly popoverPadding?: string;
  readonly popoverTitleFontClass?: string;
  readonly popoverFontClass?: string;
  readonly popoverTextAlign?: string;
  readonly popoverTextLineHeight?: string;
  readonly popoverMaxWidth?: string;
  /** A last nudge. */
  readonly popoverTransform?: string;

  /** Below the element, when there is room. */
  readonly popoverBottom?: boolean;
  /** Distances from the page's edges, in px. */
  readonly popoverLeftPosition?: number;
  readonly popoverRightPosition?: number;
  /** Distances of the arrow from the bubble's edges, in px. */
  readonly popoverArrowLeftPosition?: number;
  readonly popoverArrowRightPosition?: number;
  readonly popoverArrowWidth?: number;

  /** No sharp copy of the element above the backdrop. */
  readonly hidePopoverClone?: boolean;
  /** The copy goes without its labels. */
  readonly highlightedElementIsInput?: boolean;
  readonly bgColorPopoverComponent?: string;
  /** 0 to 1. */
  readonly opacityPopoverComponent?: number | string;
  readonly hidePopoverBackdropFilter?: boolean;
}
