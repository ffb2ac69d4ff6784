/** The kind of a stay as the backend names it. */
export enum StayType {
  subscription = 'subscription',
  singleStays = 'single-stay',
}
