/** Preferences of this installation; they outlive a sign-out. */
export interface DevicePreferences {
  readonly thisDeviceHasAlreadyPassedThroughTheLandingPage: boolean;
}
