import { Component, inject } from '@angular/core';
import { Router } from '@angular/router';

/** Answers a tap whose page takes a while: a browser fetches its code only then, and the page before stays as it is. */
@Component({
  selector: 'app-opening-bar',
  template: `
    @if (navigation()) {
      <div role="progressbar" aria-label="Carregando"></div>
    }
  `,
  styles: `
    div {
      position: fixed;
      inset: var(--ion-safe-area-top, 0px) 0 auto;
      z-index: 1000; /* above pages, below Ionic's overlays */
      height: 4px;
      background: linear-gradient(90deg, transparent, var(--surface-secondary), transparent) 0 0 / 50% 100%;
      animation:
        appear 0.2s 0.3s both,
        run 1.2s linear infinite;
    }

    @keyframes appear {
      from {
        opacity: 0;
      }
    }

    @keyframes run {
      to {
        background-position-x: 200%;
      }
    }
  `,
})
export class OpeningBarComponent {
  protected readonly navigation = inject(Router).currentNavigation;
}
