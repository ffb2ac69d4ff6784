/** The version of the app that is installed. */
export abstract class AppVersionRepository {
  /** As users are told it: "17.0.8". */
  abstract getNamedAppVersion(): string;
}
