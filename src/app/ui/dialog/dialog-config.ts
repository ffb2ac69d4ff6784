import { Type } from '@angular/core';
import { DsButtonConfig } from '../button/ds-button-config';

export interface DialogConfig {
  /** Drawn at the top of the card, in place of the illustration. */
  readonly component?: Type<unknown>;
  readonly componentInputs?: Record<string, unknown>;
  /** The name of an illustration of the design system. */
  readonly image?: string;
  /** Shown together with a description only. */
  readonly title?: string;
  readonly description?: string;
  /** Top to bottom. None closes the dialog by itself: its `onClick` does. */
  readonly buttons?: readonly DsButtonConfig[];
}
