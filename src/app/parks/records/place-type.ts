/** What a favourite place is. */
export enum PlaceType {
  park = 'PARK',
  place = 'PLACE',
  placeOfInterest = 'PLACE_OF_INTEREST',
}
