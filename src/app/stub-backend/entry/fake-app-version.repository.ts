/*
 * Answers the questions about app versions with constants: no update is available, none is forced,
 * and the update call succeeds without doing anything. No state is kept, so the answers stay the
 * same through a run.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { AppStoreFailure } from '../../entry/records/app-store.failure';
import { AppVersionInfo, VersionControl } from '../../entry/records/version-control';
import { VersionFailure } from '../../entry/records/version.failure';
import { AppVersionRepository } from '../../entry/repositories/app-version.repository';

@Injectable({ providedIn: 'root' })
export class FakeAppVersionRepository extends AppVersionRepository {
  override async getVersionControl(): Promise<Either<VersionFailure, VersionControl>> {
    return Right({ isBreakingVersion: false, hasUpdateDisponibility: false });
  }

  override async getAppVersionInfo(): Promise<Either<VersionFailure, AppVersionInfo>> {
    // The last version is a number here, while the breaking version and the user's own are
    // strings.
    return Right({
      breakingChangesAppVersion: '0.1',
      lastAppVersion: 0.1,
      userAppVersion: '0.1',
      userAppBuild: '0.1',
    });
  }

  override getNamedAppVersion(): string {
    return '10.1.0';
  }

  override async updateApp(): Promise<Either<AppStoreFailure, void>> {
    return Right();
  }
}
