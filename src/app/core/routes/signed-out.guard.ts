import { inject } from '@angular/core';
import { CanActivateFn } from '@angular/router';
import { SessionService } from '../session/session.service';

/** Keeps signed-in users away from the sign-in and landing pages. */
export const SignedOutGuard: CanActivateFn = () => !inject(SessionService).currentUser();
