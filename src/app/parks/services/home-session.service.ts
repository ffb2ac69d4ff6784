import { Injectable, inject } from '@angular/core';
import { IdentityProvider } from '../../core/identity/identity-provider';
import { SessionService } from '../../core/session/session.service';
import { ToastController } from '../../ui/toast/toast-controller';

/** Nobody uses the app with half an account: signed in at the identity provider, unknown to the backend. */
@Injectable({ providedIn: 'root' })
export class HomeSessionService {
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
    if (!user || user.document) return;
    void this.toasts.showErrorMessage(
      'Encontramos um problema ao fazer o seu login. Tente novamente mais tarde ou entre em contato com o suporte atraves do menu ajuda.',
    );
    await this.session.signOut();
  }
}
