/*
 * Shows a celebration that takes itself off the screen. A timer started with the component and the
 * close button both end in close(), which asks the overlay holder to remove it.
 */
import { Component, DestroyRef, ElementRef, inject } from '@angular/core';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { celebrationAnimation } from '../../../ui/animation/celebration-animation';
import { IconComponent } from '../../../ui/icon/icon.component';
import { ViewContainerHolder } from '../../../ui/overlay/view-container-holder';

const SHOWN_FOR_IN_MS = 10_000;

/** Good news at the top of the screen: there is a park at the very address searched for. */
@Component({
  selector: 'app-exact-match',
  imports: [AnimationComponent, IconComponent],
  template: `
    <app-animation [src]="celebration" />
    <div>
      <h2 class="text-lg-bold">Temos uma ótima notícia</h2>
      <p class="text-sm-regular">Tem uma Vantro exatamente no endereço onde você vai!</p>
      <p class="text-sm-regular"><strong class="text-sm-bold">Praticidade e economia</strong> para você ;)</p>
    </div>
    <button type="button" aria-label="Fechar" (click)="close()">
      <app-icon name="fechar" color="icon-border-default" />
    </button>
  `,
  styleUrl: './exact-match-toast.component.scss',
  host: { role: 'status' },
})
export class ExactMatchToastComponent {
  /**
   * The host element is what the holder is given to know which overlay to remove.
   */
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly overlays = inject(ViewContainerHolder);

  protected readonly celebration = celebrationAnimation;

  constructor() {
    const timer = setTimeout(() => this.close(), SHOWN_FOR_IN_MS);
    // When the button closes the toast first, the timer is still running; clearing it keeps
    // close() from being called again for an element already removed.
    inject(DestroyRef).onDestroy(() => clearTimeout(timer));
  }

  protected close(): void {
    this.overlays.remove(this.element);
  }
}
