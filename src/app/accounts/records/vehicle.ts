/** A plate that the user registered. */
export interface Vehicle {
  readonly id: string;
  /** As the backend gives it; "Not Found" or empty when it found no model. */
  readonly brandModel: string;
  readonly plate: string;
}

/** Nothing when the backend found no model. */
export function knownModel({ brandModel }: Vehicle): string | undefined {
  return brandModel && brandModel !== 'Not Found' ? brandModel : undefined;
}
