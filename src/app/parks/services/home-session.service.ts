import { Injectable, inject } from '@angular/core';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { SessionService } from '../../core/session/session.service';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { ToastController } from '../../ui/toast/toast-controller';

/** Nobody uses the app with half an account: signed in at the identity provider, unknown to the backend. */
@Injectable({ providedIn: 'root' })
export class HomeSessionService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly identity = inject(IdentityProvider);
  private readonly session = inject(SessionService);
  private readonly toasts = inject(ToastController);

  async doubleCheckIfTheUserIsLoggedIn(): Promise<void> {
    if (this.session.currentUser()?.document) return;
    await this.identity.ready();
    if (this.session.getFirebaseUser() || this.identity.currentUser()) await this.refetchAndValidateSession();
  }

  private async refetchAndValidateSession(): Promise<void> {
    await this.session.refetchSession();
    const user = this.session.currentUser();
    const isUnknown = user !== undefined && !user.document;
    // Without a network nobody can say, and a stay kept on the phone would be lost with the session.
    if (!isUnknown || !this.connectivity.isConnected()) return;
    void this.toasts.showErrorMessage(
      'Encontramos um problema ao fazer o seu login. Tente novamente mais tarde ou entre em contato com o suporte atraves do menu ajuda.',
    );
    await this.session.signOut();
  }
}
