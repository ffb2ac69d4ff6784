import { Component, ViewEncapsulation, input, output } from '@angular/core';
import { IconComponent } from '../icon/icon.component';
import { openSheet } from '../overlay/open-sheet';

/**
 * A sheet that rises from the bottom edge: the outermost element of a component that is created in the
 * `ViewContainerHolder`. Put the content in an element of class "body-bottom-sheet", the buttons in a `footer`.
 */
@Component({
  selector: 'app-vantro-bottom-sheet',
  imports: [IconComponent],
  encapsulation: ViewEncapsulation.None,
  template: `
    <section
      id="bottom-sheet"
      class="background-bottom-sheet"
      [class.close-background-bottom-sheet]="sheet.isClosing()"
    >
      <article
        class="content-bottom-sheet"
        [class.close-content-bottom-sheet]="sheet.isClosing()"
        [class.fills-screen]="height() === '100%'"
        [style.height]="height()"
        [style.--max-height]="maxHeight()"
        [style.min-height]="minHeight()"
        role="dialog"
        aria-modal="true"
        tabindex="-1"
      >
        @if (closeable()) {
          <button type="button" class="close-bottom-sheet" aria-label="Fechar" (click)="closeBottomSheet()">
            <app-icon name="fechar" color="icon-border-default" />
          </button>
        }
        <ng-content />
      </article>
    </section>
  `,
  styleUrl: './bottom-sheet.component.scss',
})
export class BottomSheetComponent {
  readonly closeable = input(false);
  readonly height = input('fit-content');
  readonly maxHeight = input('92%');
  readonly minHeight = input<string>();
  readonly emitClose = output();

  protected readonly sheet = openSheet(this.emitClose);

  closeBottomSheet(): void {
    this.sheet.close();
  }
}
