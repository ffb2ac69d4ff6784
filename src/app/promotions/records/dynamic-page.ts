/** CSS properties by name, or as the text of a style attribute. */
export type InlineCss = string | Readonly<Record<string, string>>;

interface Linked {
  readonly style?: InlineCss;
  /** A page of the app, with its query. */
  readonly internalLink?: string;
  readonly externalLink?: string;
}

export interface DynamicTextSpan extends Linked {
  /** Exactly "<br />" is a line break. */
  readonly value: string;
  readonly class?: string;
}

/** A paragraph: its value, then its spans. */
export interface DynamicText extends DynamicTextSpan {
  readonly texts?: readonly DynamicTextSpan[];
}

export interface DynamicContainer {
  readonly style?: InlineCss;
  readonly items: readonly DynamicItem[];
}

export interface DynamicImage extends Linked {
  readonly src: string;
}

/** Given to the app's button as it stands; what is left out stays empty. */
export interface DynamicButton {
  readonly label?: string;
  readonly variant?: 'primary' | 'secondary' | 'text';
  readonly surface?: 'light' | 'brand';
  readonly size?: 'medium' | 'small';
  readonly shape?: 'pill' | 'square';
  readonly icon?: string;
  readonly loading?: boolean;
  readonly disabled?: boolean;
  /** Of the actions that the app knows: "promotional-zibpass" or "back". */
  readonly actionName?: string;
}

interface Drawn<Type extends string, Item> {
  readonly type: Type;
  /** Of the box around the item. */
  readonly style?: InlineCss;
  readonly item: Item;
}

export type DynamicItem =
  | Drawn<'TEXT', DynamicText>
  | Drawn<'CONTAINER', DynamicContainer>
  | Drawn<'IMAGE', DynamicImage>
  | Drawn<'BUTTON', DynamicButton>;

/** A campaign's whole page, published without a new release of the app. */
export interface DynamicPage {
  readonly id: string | number;
  /** Of the coupons that the campaign is about. */
  readonly flow: string;
  readonly body: DynamicItem;
}
