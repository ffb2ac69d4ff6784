/** What the backend's published version means for the app that is installed. */
export interface VersionControl {
  /** This app may no longer run. */
  readonly isBreakingVersion: boolean;
  /** There is a newer one that the user may take or leave. */
  readonly hasUpdateDisponibility: boolean;
}

export interface AppVersionInfo {
  readonly breakingChangesAppVersion: string;
  /** The version of the backend's interface that the app speaks. */
  readonly lastAppVersion: number;
  /** As the store numbers it. */
  readonly userAppVersion: string;
  readonly userAppBuild: string;
}

/** Compares major and minor; what can't be read as a number counts as no news. */
export function compareVersions(published: string, installed: string): VersionControl {
  const [major = NaN, minor = NaN] = numbersOf(published);
  const [installedMajor = NaN, installedMinor = NaN] = numbersOf(installed);
  return {
    isBreakingVersion: major > installedMajor,
    hasUpdateDisponibility: major === installedMajor && minor > installedMinor,
  };
}

const numbersOf = (version: string): number[] =>
  version.split('.').map((piece) => Number.parseInt(piece, 10));
