/*
 * Shows an invitation to sign in inside a bottom sheet, with one button that leads to the sign-in
 * page and one that only closes. Both end at the inner sheet's `closeBottomSheet`.
 */
import { Component, inject, viewChild } from '@angular/core';
import { Router } from '@angular/router';
import { RouteNames } from '../../../core/routes/route-names';
import { BottomSheetComponent } from '../../../ui/bottom-sheet/bottom-sheet.component';
import { DsButtonComponent } from '../../../ui/button/ds-button.component';

/** Invites somebody who isn't signed in, and wants something that needs an account. */
@Component({
  selector: 'app-unsigned-user-bottom-sheet',
  imports: [BottomSheetComponent, DsButtonComponent],
  template: `
    <app-vantro-bottom-sheet [closeable]="true">
      <div class="body-bottom-sheet">
        <img
          src="assets/illustrations/ds/vantro-phone-presentation.svg"
          width="120"
          height="120"
          alt="Ilustracao de acesso a conta"
        />
        <h2 class="display-sm-bold">Faça login ou crie sua conta para acessar</h2>
        <p class="text-lg-regular">
          O cadastro e uso do app Vantro é gratuito. Comece a aproveitar todos os benefícios agora!
        </p>
      </div>
      <footer>
        <app-ds-button label="Fazer login ou criar conta" (action)="goToSignIn()" />
        <app-ds-button label="Fechar" variant="text" (action)="sheet().closeBottomSheet()" />
      </footer>
    </app-vantro-bottom-sheet>
  `,
  styleUrl: '../prompt-sheet.scss',
})
export class UnsignedUserBottomSheetComponent {
  private readonly router = inject(Router);
  /**
   * A required query throws when read before the view exists. Here it is read only from button
   * actions, which come after drawing.
   */
  protected readonly sheet = viewChild.required(BottomSheetComponent);

  /**
   * The sheet stays until the navigation has settled, and closes only then. A navigation that
   * resolves to false, as when a guard refuses it, closes the sheet too; one that rejects leaves
   * it open.
   */
  protected async goToSignIn(): Promise<void> {
    await this.router.navigate([RouteNames.auth.signIn]);
    this.sheet().closeBottomSheet();
  }
}
