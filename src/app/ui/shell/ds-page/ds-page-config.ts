import { DsButtonConfig } from '../../button/ds-button-config';
import { BottomNavigationTab } from '../bottom-navigation/bottom-navigation-tab';
import { CarPlateData } from '../header-home/car-plate-data';

interface SectionHeader {
  readonly appBar: 'header-section';
  readonly title: string;
  readonly description?: string;
  /** Without it there is no way back in the header. */
  readonly hasIcon?: boolean;
  /** The route that the back icon leads to; without it `backAction` runs, else the page before this one opens. */
  readonly backTo?: string;
  readonly backAction?: () => void;
}

interface HomeHeader {
  readonly appBar: 'header-home';
  readonly variant?: 'classic' | 'modern';
  /** Of the classic variant's search field. */
  readonly placeholder?: string;
  /** The modern variant shows the driver's vehicle when it gets this. */
  readonly dataCarPlate?: CarPlateData;
}

export type DsPageHeader = SectionHeader | HomeHeader;

export interface DsPageFooter {
  readonly buttons?: readonly DsButtonConfig[];
  readonly tabs?: readonly BottomNavigationTab[];
  readonly hideFooter?: boolean;
  /** Buttons side by side, unless they are to be stacked. */
  readonly type?: 'horizontal' | 'vertical' | '';
  /** Above the buttons. */
  readonly title?: string;
  /** A design token, "surface-primary" when left out. */
  readonly background?: string;
  /** True when left out. */
  readonly hasShadow?: boolean;
  readonly isFixed?: boolean;
  readonly isSticky?: boolean;
}

/** Spacing tokens such as "spacing-md"; "0" leaves a side without any. */
export interface DsPagePadding {
  readonly top: string;
  readonly right: string;
  readonly bottom: string;
  readonly left: string;
}
