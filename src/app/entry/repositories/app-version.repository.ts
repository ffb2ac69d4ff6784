import { Either } from '../../core/either/either';
import { AppStoreFailure } from '../records/app-store.failure';
import { AppVersionInfo, VersionControl } from '../records/version-control';
import { VersionFailure } from '../records/version.failure';

/** The version of the app that is installed, and what the backend thinks of it. */
export abstract class AppVersionRepository {
  abstract getVersionControl(): Promise<Either<VersionFailure, VersionControl>>;
  abstract getAppVersionInfo(): Promise<Either<VersionFailure, AppVersionInfo>>;
  /** As users are told it: "17.0.8". */
  abstract getNamedAppVersion(): string;
  /** Leads to the app's page in the phone's store. */
  abstract updateApp(): Promise<Either<AppStoreFailure, void>>;
}
