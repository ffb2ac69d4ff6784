/** As on the plate itself: "ABC-1D23". The letters keep their case. */
export function formatPlate(plate = ''): string {
  const characters = plate.replace(/[^a-z\d]/gi, '').slice(0, 7);
  return characters.length < 3 ? plate : `${characters.slice(0, 3)}-${characters.slice(3)}`;
}
