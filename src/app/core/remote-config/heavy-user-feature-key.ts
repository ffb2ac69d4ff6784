const BACKEND_CODES: Readonly<Record<string, string>> = { VehicleDebts: 'VEHICLE_DEBTS' };

/** The backend's code of a feature, where it has one. */
export function heavyUserFeatureKey(featureFlag: string): string | undefined {
  return BACKEND_CODES[featureFlag];
}
