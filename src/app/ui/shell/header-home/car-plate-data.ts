/** What the home header tells about the vehicle that the driver chose. */
export interface CarPlateData {
  readonly carName: string;
  /** With or without a hyphen; empty when no vehicle is chosen. */
  readonly plate: string;
  /** The user holds an active ZibPass subscription. */
  readonly hasZibPass: boolean;
}
