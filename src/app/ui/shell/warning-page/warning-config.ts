/**
 * The two texts of the warning page, both of them required.
 */
export interface WarningConfig {
  readonly title: string;
  readonly description: string;
}
