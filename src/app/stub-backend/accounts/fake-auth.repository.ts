import { Injectable, inject } from '@angular/core';
import { AuthRepository } from '../../accounts/repositories/auth.repository';
import { Just, Nothing } from '../../core/either/maybe';
import { sleep } from '../../core/time/sleep';
import { StubState } from '../stub-state';

const LATENCY_MS = 100;

@Injectable({ providedIn: 'root' })
export class FakeAuthRepository extends AuthRepository {
  private readonly state = inject(StubState);

  override async getSignedInUser(): ReturnType<AuthRepository['getSignedInUser']> {
    await sleep(LATENCY_MS);
    return this.state.user ? Just(this.state.user) : Nothing;
  }

  override async signOut(): Promise<void> {
    this.state.user = undefined;
  }
}
