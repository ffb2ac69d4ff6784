import { Injectable, inject } from '@angular/core';
import { NavigationExtras, Router, UrlTree } from '@angular/router';
import { isSplashAddress } from '../../../core/routes/is-splash-address';
import { isPageToCome } from '../../../core/routes/page-to-come';

/** Puts another page in the splash page's place. False when it can't: the user is elsewhere, or the page refuses. */
@Injectable({ providedIn: 'root' })
export class SplashExitService {
  private readonly router = inject(Router);

  get isOpen(): boolean {
    return isSplashAddress(this.router.url);
  }

  async leaveFor(commands: readonly unknown[], extras?: NavigationExtras): Promise<boolean> {
    if (isPageToCome(this.router.config, commands[0])) return false;
    return this.leave(() => this.router.navigate([...commands], { ...extras, replaceUrl: true }));
  }

  leaveForAddress(url: string | UrlTree): Promise<boolean> {
    return this.leave(() => this.router.navigateByUrl(url, { replaceUrl: true }));
  }

  private async leave(navigate: () => Promise<boolean | null>): Promise<boolean> {
    if (!this.isOpen) return false;
    try {
      return (await navigate()) === true;
    } catch {
      return false; // its code could not be loaded
    }
  }
}
