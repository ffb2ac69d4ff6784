import { Distance } from './distance';
import { metresBetween } from './metres-between';
import { Position } from './position';

export enum ParkSoftwareType {
  automatizada = 'AUTOMATIZADA',
  informatizada = 'INFORMATIZADA',
}

export interface ParkRating {
  readonly stars: number;
  readonly reviewsCount: number;
  readonly reviewsCountByPeriod: readonly { readonly periodInDays: number; readonly reviewsCount: number }[];
}

/** One day of a park's hours; `start` and `end` are minutes after midnight, `dayOfWeek` 0 is Sunday. */
export interface BusinessHoursEntry {
  readonly dayOfWeek: number;
  readonly start: number;
  readonly end: number;
  readonly enabled: boolean;
}

export interface ParkFeature {
  readonly group: string;
  readonly feature: string;
  readonly description: string;
}

/** A partner car park. */
export class Park {
  readonly id!: string;
  readonly code!: string;
  readonly position!: Position;
  readonly name!: string;
  readonly fullAddress!: string;
  readonly rate!: ParkRating;
  /** Ready-made lines, each a day label, " - " and the hours. */
  readonly openingHours!: readonly string[];
  readonly softwareType!: ParkSoftwareType;
  readonly county!: string;
  readonly street!: string;
  /** Open at the moment the record was built. */
  readonly isOpen!: boolean;
  readonly partnerParkingId!: string;
  readonly showInTheMap!: boolean;
  readonly logoUrl!: string;
  readonly partnerParkingName!: string;
  readonly locationInstruction!: string;
  readonly defaultParkingDiscount?: unknown;
  readonly motorcycleEnabled!: boolean;
  readonly zibPassEnabled!: boolean;
  readonly singleTicketPaymentEnabled!: boolean;
  readonly integration!: { readonly active?: boolean; readonly type?: string };
  readonly features!: readonly ParkFeature[];
  /** "VALET" for valet parks. */
  readonly physicalParking?: string;
  /** Filled in where a distance was computed. */
  readonly distanceInMeters?: number;
  readonly lat?: string;
  readonly lng?: string;
  readonly businessHours?: readonly BusinessHoursEntry[];
  readonly city!: string;
  readonly state!: string;

  constructor(record: ParkRecord) {
    Object.assign(this, record, {
      logoUrl: record.logoUrl || '/assets/icons/ds/short-logo.svg',
      partnerParkingName: record.partnerParkingName || 'Vantro',
    });
  }

  distanceFromPosition(position: Position): Distance {
    return new Distance(metresBetween(this.position, position));
  }
}

type ParkFields = Omit<Park, 'distanceFromPosition'>;

/** What a `Park` is built from, and its stored form: the operator's logo and name may be missing. */
export type ParkRecord = Omit<ParkFields, 'logoUrl' | 'partnerParkingName'> &
  Partial<Pick<ParkFields, 'logoUrl' | 'partnerParkingName'>>;

/** Valets park the cars here. The map's light records know only `physicalParking`. */
export function isValetPark(park: Partial<Pick<Park, 'features' | 'physicalParking'>>): boolean {
  const hasValetFeature = park.features?.some(
    ({ group, feature }) => group === 'PHYSICAL_PARKING' && feature === 'VALET',
  );
  return hasValetFeature || park.physicalParking === 'VALET';
}
