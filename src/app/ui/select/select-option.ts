/**
 * Pairs the text that a choice shows with its value.
 */
export interface SelectOption<Value = unknown> {
  readonly label: string;
  readonly value: Value;
}
