/*
 * Compares the installed app with the version the backend publishes, and opens the update link on
 * request. The comparison builds on getAppVersionInfo, which gathers the phone's, the backend's
 * and the environment's numbers in one go. If any of these reads throws, the caller gets a Left
 * with a VersionFailure, so nobody has to catch.
 */
import { Injectable, inject } from '@angular/core';
import { Platform } from '@ionic/angular/platform';
import { InstalledApp } from '../../core/device/installed-app';
import { SystemBrowser } from '../../core/device/system-browser';
import { Either, Left, Right } from '../../core/either/either';
import { environment, versionText } from '../../core/environment/environment';
import { attemptQuietly } from '../../core/errors/attempt-quietly';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { AppStoreFailure, AppStoreFailureType } from '../records/app-store.failure';
import { AppVersionInfo, VersionControl, compareVersions } from '../records/version-control';
import { VersionFailure, VersionFailureType } from '../records/version.failure';
import { AppVersionRepository } from '../repositories/app-version.repository';

const PUBLISHED_VERSION_URL = `${environment.apiBaseURL}/app/builds/versions/break`;
/** Leads each kind of phone to its store. */
const UPDATE_URL = `${environment.attributionLinkURL}/update-app`;

@Injectable({ providedIn: 'root' })
export class ApiAppVersionRepository extends AppVersionRepository {
  private readonly browser = inject(SystemBrowser);
  private readonly http = inject(CustomHttpClient);
  private readonly installedApp = inject(InstalledApp);
  private readonly platform = inject(Platform);

  override async getVersionControl(): Promise<Either<VersionFailure, VersionControl>> {
    // Only a Right is compared; a failed read is passed on as it is.
    return (await this.getAppVersionInfo()).caseOf({
      Left: (failure) => Left(failure),
      Right: ({ breakingChangesAppVersion, userAppVersion }) =>
        Right(compareVersions(breakingChangesAppVersion, userAppVersion)),
    });
  }

  override getAppVersionInfo(): Promise<Either<VersionFailure, AppVersionInfo>> {
    return attemptQuietly(
      async () => {
        // The phone comes first: where it can't tell its version, as in a browser, this throws and
        // the backend is not asked.
        const { version: userAppVersion, build: userAppBuild } = await this.installedApp.info();
        const breakingChangesAppVersion = await this.getPublishedVersion();
        const lastAppVersion = environment.appVersion.api;
        return { breakingChangesAppVersion, lastAppVersion, userAppVersion, userAppBuild };
      },
      () => new VersionFailure(VersionFailureType.cannotCheckBreakVersion),
    );
  }

  override getNamedAppVersion(): string {
    return versionText();
  }

  override async updateApp(): Promise<Either<AppStoreFailure, void>> {
    // Checked before the browser opens, so anywhere but on Android and iOS the caller gets a Left
    // and nothing opens.
    if (!this.platform.is('android') && !this.platform.is('ios')) {
      return Left(new AppStoreFailure(AppStoreFailureType.storeNotFoundForThisPlatform));
    }
    // Not awaited: the Right below doesn't tell whether the store was reached.
    this.browser.open(UPDATE_URL);
    return Right();
  }

  private async getPublishedVersion(): Promise<string> {
    // The outer data is the response body, the inner one the field within it. An empty body has no
    // such field, so the next line throws and getAppVersionInfo answers with a Left.
    const { data } = await this.http.get<{ data: { version: unknown } }>({ url: PUBLISHED_VERSION_URL });
    const { version } = data.data;
    // A number such as 17 stops here and never reaches compareVersions.
    if (typeof version !== 'string') throw new Error('The answer names no version');
    return version;
  }
}
