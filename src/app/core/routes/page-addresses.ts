import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';

/** Guards every address that comes from outside: a push, a link, a query, what was kept from an earlier start. */
@Injectable({ providedIn: 'root' })
export class PageAddresses {
  private readonly router = inject(Router);

  /** True for an address of this app: no scheme, no other host, the first segment in the route table. */
  isPageOfTheApp(address: unknown): address is string {
    if (typeof address !== 'string' || !/^\/?[a-z0-9]/i.test(address)) return false;
    const [firstSegment] = address.replace(/^\//, '').split(/[/?#;]/);
    return this.router.config.some(({ path }) => path === firstSegment);
  }
}
