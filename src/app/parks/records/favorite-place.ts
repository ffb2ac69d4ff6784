import { PlaceType } from './place-type';

/** A favourite as the backend keeps it. */
export interface FavoritePlaceRecord {
  readonly id: string;
  readonly type: PlaceType;
  /** A park's id, or the maps provider's id of a place. */
  readonly referenceId: string;
  readonly nickname?: string;
  readonly lat?: number | string;
  readonly lng?: number | string;
}

/** A favourite as the lists show it. */
export interface FavoritePlace {
  readonly id: string;
  readonly favId: string;
  readonly nickname?: string;
  /** Absent, as the address, for a park that left the network. */
  readonly name?: string;
  readonly address?: string;
  readonly parkId: string;
  readonly referenceId: string;
  readonly type: PlaceType;
  readonly lat?: number;
  readonly lng?: number;
}

/** What is to become a favourite. */
export interface NewFavoritePlace {
  /** A park's id, or the maps provider's id of a place. */
  readonly id: string;
  readonly nickname: string;
  readonly type: PlaceType;
}
