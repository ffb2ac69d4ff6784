/*
 * Takes a signed-in driver to a route when there is a network, and invites whoever isn't signed in
 * to do so. The session is checked first, so connectivity isn't even looked at for someone without
 * one.
 */
import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { SessionService } from '../../core/session/session.service';
import { ConnectivityState } from '../../core/store/connectivity-state';
import { ViewContainerHolder } from '../../ui/overlay/view-container-holder';

/** The ways from the home page to what needs an account. */
@Injectable({ providedIn: 'root' })
export class HomeNavigationService {
  private readonly connectivity = inject(ConnectivityState);
  private readonly container = inject(ViewContainerHolder);
  private readonly router = inject(Router);
  private readonly session = inject(SessionService);

  /** Without a network nothing happens: the banner above the page says why. */
  async openForUser(route: string): Promise<void> {
    if (!this.session.isSignedIn()) await this.openUnsignedUserBottomSheet();
    else if (this.connectivity.isConnected()) await this.router.navigate([route]);
  }

  async openUnsignedUserBottomSheet(): Promise<void> {
    // The component is imported inside the callback, so its code isn't loaded along with this
    // service.
    await this.container.openOnce('invitation to sign in', () =>
      import('../components/unsigned-user-bottom-sheet/unsigned-user-bottom-sheet.component').then(
        ({ UnsignedUserBottomSheetComponent }) => UnsignedUserBottomSheetComponent,
      ),
    );
  }
}
