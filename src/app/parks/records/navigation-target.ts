/** Where a navigation app is to lead the driver. */
export interface NavigationTarget {
  /** The text that the app searches. */
  readonly address: string;
  /** In degrees; some callers have them as text. */
  readonly latitude: number | string;
  readonly longitude: number | string;
  readonly parkId?: string;
}

/** The link that the phone's own map answers. */
export const geoLink = ({ address, latitude, longitude }: NavigationTarget): string =>
  `geo:${latitude}, ${longitude}?q=${encodeURIComponent(address)}`;
