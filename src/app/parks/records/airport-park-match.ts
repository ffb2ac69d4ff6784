/** A park where travellers leave their car for days. */
export interface AirportParkMatch {
  readonly parkId: string;
  readonly type: 'airport';
}
