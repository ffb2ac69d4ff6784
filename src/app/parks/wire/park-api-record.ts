/*
 * Describes a park as the backend sends it and converts it into the app's `Park`. The conversion
 * renames fields, parses coordinates, works out the opening hours and fills some gaps itself;
 * others stay undefined and are left to `Park`. The repositories for parks and places both convert
 * their lists through `parksFromApi`.
 */
import { formatOpeningHours, isParkOpenNow } from '../records/opening-hours';
import { BusinessHoursEntry, Park, ParkFeature, ParkSoftwareType } from '../records/park';
import { Position } from '../records/position';

/** A park as the backend sends it, in park lists, running stays and special places alike. */
export interface ParkApiRecord {
  readonly id: string;
  readonly name: string;
  readonly code: string;
  /**
   * Coordinates come as text and may be missing; `parkFromApi` parses them.
   */
  readonly lat?: string;
  readonly lng?: string;
  readonly full: string;
  readonly street: string;
  readonly county: string;
  readonly city: string;
  readonly state: string;
  readonly partnerParkingId: string;
  readonly partnerParkingName?: string;
  readonly showInTheMap: boolean;
  readonly logoUrl?: string;
  readonly locationInstruction: string;
  readonly features?: readonly ParkFeature[];
  readonly motorcycleEnabled: boolean;
  /**
   * Handed on unchecked as `defaultParkingDiscount`.
   */
  readonly discount?: unknown;
  readonly singleStayPaymentEnabled: boolean;
  /**
   * Becomes `zibPassEnabled` in `Park`.
   */
  readonly vantroSubscriptionEnabled: boolean;
  readonly businessHours?: readonly BusinessHoursEntry[];
  /**
   * May be missing as a whole, hence the `?.` at each use in `parkFromApi`.
   */
  readonly parkingFeature?: {
    readonly softwareType?: string;
    readonly hasTicketIntegration?: boolean;
    readonly integrationPartner?: string;
    readonly physicalParking?: string;
  };
}

/**
 * Just the exact value `automatizada` is kept as software type; any other, or none, becomes
 * `informatizada`. The rating is fixed at 1 star with no reviews, as the record has none. Whether
 * the park is open is worked out at the moment of conversion. A missing logo or partner name is
 * passed on as undefined, so the defaults that the test expects come from `Park`.
 */
export function parkFromApi(record: ParkApiRecord): Park {
  const { parkingFeature } = record;
  return new Park({
    id: record.id,
    code: record.code,
    // Without coordinates the position is not a number, and the park is near nothing.
    position: new Position({
      latitude: Number.parseFloat(record.lat ?? ''),
      longitude: Number.parseFloat(record.lng ?? ''),
    }),
    name: record.name,
    fullAddress: record.full,
    rate: { stars: 1, reviewsCount: 0, reviewsCountByPeriod: [] },
    openingHours: formatOpeningHours(record),
    softwareType:
      parkingFeature?.softwareType === ParkSoftwareType.automatizada
        ? ParkSoftwareType.automatizada
        : ParkSoftwareType.informatizada,
    county: record.county,
    street: record.street,
    isOpen: isParkOpenNow(record),
    partnerParkingId: record.partnerParkingId,
    showInTheMap: record.showInTheMap,
    logoUrl: record.logoUrl,
    partnerParkingName: record.partnerParkingName,
    locationInstruction: record.locationInstruction,
    defaultParkingDiscount: record.discount,
    motorcycleEnabled: record.motorcycleEnabled,
    zibPassEnabled: record.vantroSubscriptionEnabled,
    singleTicketPaymentEnabled: record.singleStayPaymentEnabled,
    integration: { active: parkingFeature?.hasTicketIntegration, type: parkingFeature?.integrationPartner },
    features: record.features ?? [],
    physicalParking: parkingFeature?.physicalParking,
    city: record.city,
    state: record.state,
  });
}

/**
 * `map` also passes index and array, which `parkFromApi` ignores as long as it takes a single
 * parameter.
 */
export function parksFromApi(records: readonly ParkApiRecord[]): Park[] {
  return records.map(parkFromApi);
}
