import { Injectable, inject } from '@angular/core';
import { VantroAuthService } from '../../accounts/repositories/vantro-auth.service';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { SessionService } from '../../core/session/session.service';
import { ToastController } from '../../ui/toast/toast-controller';

/** Nobody uses the app with half an account: signed in at the identity provider, unknown to the backend. */
@Injectable({ providedIn: 'root' })
export class HomeSessionService {
  private readonly session = inject(SessionService);
  private readonly toasts = inject(ToastController);
  private readonly vantroAuth = inject(VantroAuthService);

  async doubleCheckIfTheUserIsLoggedIn(): Promise<void> {
    if (this.session.currentUser()?.document || (await this.session.isGuest())) return;
    // Not for a user who is there: it empties the stores, and a stay that runs would be gone from the page.
    if (!this.session.currentUser()) await this.session.refetchSession();
    const user = this.session.currentUser();
    if (!user || user.document || !(await this.isHalfAnAccount())) return;
    void this.toasts.showErrorMessage(
      'Encontramos um problema ao fazer o seu login. Tente novamente mais tarde ou entre em contato com o suporte atraves do menu ajuda.',
    );
    await this.session.signOut();
  }

  /** Only the backend can say so. While it is out of reach, nobody loses their session, and a stay kept on the phone with it. */
  private async isHalfAnAccount(): Promise<boolean> {
    const profile = await this.vantroAuth.getCurrentUser();
    if (profile.isLeft()) return profile.extract().internalCode === ServerErrorCode.userNotFound;
    this.session.set('currentUser', profile.extract());
    return !profile.extract().document;
  }
}
