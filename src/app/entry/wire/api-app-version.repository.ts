import { Injectable } from '@angular/core';
import { versionText } from '../../core/environment/environment';
import { AppVersionRepository } from '../repositories/app-version.repository';

@Injectable({ providedIn: 'root' })
export class ApiAppVersionRepository extends AppVersionRepository {
  override getNamedAppVersion(): string {
    return versionText();
  }
}
