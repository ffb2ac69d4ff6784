import { Type } from '@angular/core';
import { DsButtonConfig } from '../button/ds-button-config';

/** What a dialog shows, top to bottom. */
export interface DialogConfig {
  /** Drawn in place of the illustration. */
  readonly component?: Type<unknown>;
  readonly componentInputs?: Readonly<Record<string, unknown>>;
  /** The name of an illustration in `assets/illustrations/ds/`. */
  readonly image?: string;
  /** Shown only with a description. */
  readonly title?: string;
  readonly description?: string;
  /** None of them closes the dialog by itself. */
  readonly buttons?: readonly DsButtonConfig[];
}
