import { Injectable, inject } from '@angular/core';
import { Just, Nothing } from '../../core/either/maybe';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { User } from '../records/user';
import { AuthRepository } from '../repositories/auth.repository';

@Injectable({ providedIn: 'root' })
export class ApiAuthRepository extends AuthRepository {
  private readonly identity = inject(IdentityProvider);

  override async getSignedInUser(): ReturnType<AuthRepository['getSignedInUser']> {
    const identityUser = this.identity.currentUser();
    if (!identityUser?.uid) return Nothing;
    return Just(
      new User({
        id: identityUser.uid,
        email: identityUser.email ?? undefined,
        name: identityUser.displayName ?? '',
        updated: false,
        accountVerified: identityUser.emailVerified,
        registeredWithEmail: identityUser.providerData.some(({ providerId }) => providerId === 'password'),
      }),
    );
  }

  override signOut(): Promise<void> {
    return this.identity.signOut();
  }
}
