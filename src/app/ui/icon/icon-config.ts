import type { IconName } from './icon-name';

/** An icon given as a record, by the names of app-icon's inputs. */
export interface IconConfig {
  readonly name: IconName;
  readonly color?: string;
  readonly size?: string;
  readonly strokeWidth?: string | number;
  readonly width?: string;
  readonly height?: string;
}
