import { ComponentRef, Injectable, Type, inject } from '@angular/core';
import { NavigationEnd, Router } from '@angular/router';
import { filter } from 'rxjs';
import { ViewContainerHolder } from './view-container-holder';

/** Finds what a hint is about and puts the hint into the page, which takes it along when it is left. */
@Injectable({ providedIn: 'root' })
export class HintPlace {
  private readonly container = inject(ViewContainerHolder);
  private readonly router = inject(Router);

  /** The element that can be seen: a page left in the background may hold another of the same id. */
  findTarget(id: string): HTMLElement | undefined {
    const candidates = document.querySelectorAll<HTMLElement>(`[id=${JSON.stringify(id)}]`);
    return [...candidates].find((element) => {
      const { width, height } = element.getBoundingClientRect();
      return width > 0 && height > 0;
    });
  }

  /** Creates the hint at the end of the page on top, or of the element that the selector names. */
  create<Hint>(hint: Type<Hint>, pageSelector?: string): ComponentRef<Hint> | undefined {
    const created = this.container.vcr?.createComponent(hint);
    if (!created) return undefined;
    const page = pageSelector
      ? document.querySelector(pageSelector)
      : [...document.querySelectorAll('#main > :not(.ion-page-hidden)')].at(-1);
    page?.append(created.location.nativeElement);
    const leaving = this.router.events.pipe(filter((event) => event instanceof NavigationEnd));
    const subscription = leaving.subscribe(() => created.destroy());
    created.onDestroy(() => subscription.unsubscribe());
    return created;
  }
}
