/** A row at the very top of the home page that asks the user to act. */
export interface HomeWarning {
  readonly variant: 'brand' | 'secondary';
  readonly title?: string;
  readonly description: string;
  readonly isShown: boolean;
  readonly onClick: () => void;
}
