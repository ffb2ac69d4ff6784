import { inject } from '@angular/core';
import { SessionService } from '../core/session/session.service';
import { stubUser } from './accounts/stub-account';
import { StubState } from './stub-state';

/**
 * "?as=driver" signs the stub's user in before the first page opens, so that whoever builds a page can look at it by
 * its address.
 */
export async function signInByAddress(query = location.search): Promise<void> {
  if (new URLSearchParams(query).get('as') !== 'driver') return;
  inject(StubState).user = stubUser('motorista@vantro.example');
  await inject(SessionService).refetchSession();
}
