import { ActionButtonConfig } from '../actions-container/action-button-config';

export interface PageHeaderConfig {
  readonly appBar?: 'app-bar-with-back-button' | 'app-bar-transparent' | 'app-bar-without-any-button';
  readonly title?: string;
  /** The route that the way back leads to. */
  readonly backTo?: string;
  readonly type?: 'primary' | 'secondary';
  /** A colour, around the bar. */
  readonly containerBackground?: string;
  readonly squared?: boolean;
  readonly noSafeArea?: boolean;
  readonly applyShadow?: boolean;
  /** The path of a drawing beside the title of the transparent bar. */
  readonly icon?: string;
  /** A colour, for the title of the transparent bar. */
  readonly textColor?: string;
}

export interface PageFooterConfig {
  readonly buttons?: readonly ActionButtonConfig[];
  readonly hideFooter?: boolean;
  /** Between the buttons, in px; 0 means the usual 16. */
  readonly gap?: number;
  readonly padding?: string;
  readonly background?: string;
  readonly isFixed?: boolean;
  readonly isSticky?: boolean;
  readonly boxShadow?: boolean;
}

/** Lengths such as "24px". */
export interface PagePadding {
  readonly top: string;
  readonly right: string;
  readonly bottom: string;
  readonly left: string;
}
