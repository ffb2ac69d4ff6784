import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { PageAddresses } from '../../core/routes/page-addresses';
import { RouteNames } from '../../core/routes/route-names';

/** Where a page that asks for a permission leads on to: whoever opened it says so in its address. */
@Injectable({ providedIn: 'root' })
export class NextPageService {
  private readonly addresses = inject(PageAddresses);
  private readonly router = inject(Router);

  /** What is no page of the app counts as nothing said. */
  isKnown(address: string | undefined): address is string {
    return this.addresses.isPageOfTheApp(address);
  }

  async open(address: string | undefined): Promise<void> {
    const url = this.isKnown(address) ? address : RouteNames.home.main;
    await this.router.navigateByUrl(url, { replaceUrl: true });
  }
}
