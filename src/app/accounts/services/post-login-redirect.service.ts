import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { PageAddresses } from '../../core/routes/page-addresses';
import { RouteNames } from '../../core/routes/route-names';
import { StorageRepository } from '../../core/storage/storage.repository';

/** Where the way into the app ends: at the page that somebody wanted before they were signed in, or at the home page. */
@Injectable({ providedIn: 'root' })
export class PostLoginRedirectService {
  private readonly addresses = inject(PageAddresses);
  private readonly router = inject(Router);
  private readonly storage = inject(StorageRepository);

  async open(): Promise<void> {
    const wanted = await this.storage.read('postLoginRedirect');
    await this.storage.deleteFromStorage('postLoginRedirect');
    const url = this.addresses.isPageOfTheApp(wanted) ? wanted : RouteNames.home.main;
    await this.router.navigateByUrl(url, { replaceUrl: true });
  }
}
