import {
  Component,
  ElementRef,
  ViewEncapsulation,
  afterNextRender,
  input,
  output,
  signal,
  viewChild,
} from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { chevronDownOutline } from 'ionicons/icons';
import { openSheet } from '../overlay/open-sheet';
import { DragDown } from './drag-down';

/**
 * The legacy kit's bottom sheet, with a handle to drag it down: the outermost element of a component that is created
 * in the `ViewContainerHolder`. Put the content in an element of class "body-modal", the buttons in a `footer`.
 */
@Component({
  selector: 'app-vantro-modal',
  imports: [IonIcon],
  encapsulation: ViewEncapsulation.None,
  templateUrl: './vantro-modal.component.html',
  styleUrl: './vantro-modal.component.scss',
  host: { '(click)': 'closeFromBackdrop($event)', '(touchstart)': 'closeFromBackdrop($event)' },
})
export class VantroModalComponent {
  readonly hasHeader = input(true);
  readonly canDismiss = input(true);
  readonly height = input('fit-content');
  readonly maxHeight = input('92%');
  readonly minHeight = input<string>();
  readonly borderRadius = input('20px 20px 0 0');
  readonly emitClose = output();

  /** How far the content is scrolled, in px: the header casts a shadow on what has gone under it. */
  readonly scrollTopContentModal = signal(0);

  protected readonly chevron = chevronDownOutline;
  protected readonly sheet = openSheet(this.emitClose);
  protected readonly drag = new DragDown(this.sheet.close);

  private readonly panel = viewChild.required<ElementRef<HTMLElement>>('panel');

  constructor() {
    // The panel scrolls or the body in it, and a scroll event doesn't rise to the panel.
    afterNextRender(() =>
      this.panel().nativeElement.addEventListener('scroll', this.followScrolling, {
        capture: true,
        passive: true,
      }),
    );
  }

  closeModal(): void {
    this.sheet.close();
  }

  protected closeFromBackdrop(event: Event): void {
    const isBackdrop = (event.target as Element).className === 'background-modal'; // and not closing yet
    if (!this.canDismiss() || !isBackdrop) return;
    event.preventDefault();
    this.closeModal();
  }

  private readonly followScrolling = ({ target }: Event): void => {
    const isContent = target === this.panel().nativeElement || (target as Element).matches('.body-modal');
    if (isContent) this.scrollTopContentModal.set((target as Element).scrollTop);
  };
}
