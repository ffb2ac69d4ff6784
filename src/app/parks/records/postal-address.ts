import { Position } from './position';

interface PostalAddress {
  readonly formattedAddress: string;
  readonly street: string;
  readonly zipCode: string;
  /** The neighbourhood. */
  readonly county: string;
  readonly city: string;
  /** The state's full name. */
  readonly state: string;
  readonly country: string;
}

export interface AddressAtPosition extends PostalAddress {
  readonly location: Position;
}

/** What a Brazilian postal code (CEP) stands for. */
export interface ZipCodeAddress extends PostalAddress {
  readonly location: { readonly lat: number; readonly lng: number };
  /** Two letters. */
  readonly stateCode: string;
  readonly number?: string;
  readonly additionalInfo?: string;
}
