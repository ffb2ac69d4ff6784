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

/** A favourite as a heart holds it. */
export interface HeldFavorite {
  readonly id: string;
  readonly type: PlaceType;
  readonly referenceId: string;
  readonly parkId: string;
  readonly nickname?: string;
  readonly lat?: number;
  readonly lng?: number;
}

/** A favourite as the lists show it. */
export interface FavoritePlace extends HeldFavorite {
  readonly favId: string;
  /** Absent, as the address, for a park that left the network. */
  readonly name?: string;
  readonly address?: string;
}

/** What is to become a favourite. */
export interface NewFavoritePlace {
  /** A park's id, or the maps provider's id of a place. */
  readonly id: string;
  readonly nickname: string;
  readonly type: PlaceType;
}

const degrees = (value: number | string | undefined): number | undefined =>
  value === undefined || value === null ? undefined : Number(value);

export function heldFavorite({
  id,
  type,
  referenceId,
  nickname,
  lat,
  lng,
}: FavoritePlaceRecord): HeldFavorite {
  return { id, type, referenceId, parkId: referenceId, nickname, lat: degrees(lat), lng: degrees(lng) };
}
