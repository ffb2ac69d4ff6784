import { Component, input, output } from '@angular/core';
import { openOverlayFrame } from '../overlay/overlay-frame';

/**
 * A card in the middle of the screen: the outermost element of a component that is created in the
 * `ViewContainerHolder`.
 */
@Component({
  selector: 'app-pop-up',
  template: `
    <section class="background-pop-up">
      <article [attr.role]="dismiss() ? null : 'dialog'" [attr.aria-modal]="!dismiss() || null" tabindex="-1">
        <ng-content />
      </article>
    </section>
  `,
  styleUrl: './pop-up.component.scss',
  host: { '(click)': 'closeFromBackdrop($event)' },
})
export class PopUpComponent {
  /** Given by a component that stays on screen for the next card: it is asked to close in place of the pop-up. */
  readonly dismiss = input<() => void>();
  readonly emitClose = output();

  private readonly end = openOverlayFrame(this.emitClose, () => this.closePopup());

  closePopup(): void {
    const close = this.dismiss() ?? this.end;
    close();
  }

  protected closeFromBackdrop(event: Event): void {
    event.stopPropagation();
    if ((event.target as Element).matches('.background-pop-up')) this.closePopup();
  }
}
