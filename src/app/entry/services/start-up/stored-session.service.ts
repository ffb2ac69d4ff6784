import { Injectable, inject } from '@angular/core';
import { User } from '../../../accounts/records/user';
import { VantroAuthService } from '../../../accounts/repositories/vantro-auth.service';
import { SessionService, SignStatus } from '../../../core/session/session.service';
import { StorageRepository } from '../../../core/storage/storage.repository';
import { sleep } from '../../../core/time/sleep';

/** Before each attempt. */
const PAUSES_MS = [0, 500, 1000, 1500, 2000, 2500];

/** What the device keeps of the session, for starts without a network. */
@Injectable({ providedIn: 'root' })
export class StoredSessionService {
  private readonly session = inject(SessionService);
  private readonly storage = inject(StorageRepository);
  private readonly vantroAuth = inject(VantroAuthService);

  /** Whoever was signed in still is. */
  async restore(): Promise<void> {
    const [firebaseUser, currentUser] = await Promise.all([
      this.storage.read('firebaseUser'),
      this.storage.read('currentUser'),
    ]);
    if (!firebaseUser || !currentUser) return;
    this.session.setState({
      firebaseUser,
      currentUser: new User(currentUser),
      signStatus: SignStatus.authenticated,
    });
  }

  /** Reads the user once more, which keeps them; tries for a while as long as it is wanted. */
  async renew(isWanted: () => boolean): Promise<void> {
    for (const pause of PAUSES_MS) {
      await sleep(pause);
      if (!isWanted()) return;
      const user = await this.vantroAuth.getCurrentUser();
      if (user.isRight() && user.extract().id) return;
    }
    throw new Error('The user could not be read');
  }
}
