import { Injectable } from '@angular/core';
import { AppVersionRepository } from '../../entry/repositories/app-version.repository';

@Injectable({ providedIn: 'root' })
export class FakeAppVersionRepository extends AppVersionRepository {
  override getNamedAppVersion(): string {
    return '10.1.0';
  }
}
