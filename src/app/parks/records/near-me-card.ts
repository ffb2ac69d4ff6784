import { Park } from './park';

/** A park near the user, as the cards show it. */
export interface NearMeCard {
  readonly address: string;
  readonly parkingName: string;
  /** "420 m" */
  readonly distance: string;
  readonly park: Park;
}
