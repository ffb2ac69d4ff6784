/** A plate that the user registered. */
export interface Vehicle {
  readonly id: string;
  /** As the backend gives it; "Not Found" or empty when it found no model. */
  readonly brandModel: string;
  readonly plate: string;
}
