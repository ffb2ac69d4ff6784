import { Component, input } from '@angular/core';
import { IconComponent } from '../icon/icon.component';

/** A question that opens to show its answer, the element's content. */
@Component({
  selector: 'app-accordion-questions',
  imports: [IconComponent],
  template: `
    <details>
      <summary>
        @if (icon(); as name) {
          <img [src]="'assets/icons/' + name + '.svg'" alt="" />
        }
        <span class="body-2-bold">{{ title() }}</span>
        <app-icon class="chevron" name="chevron_baixo" size="20" />
      </summary>
      <div class="body-2-regular"><ng-content /></div>
    </details>
  `,
  styleUrl: './accordion-questions.component.scss',
  host: { '[attr.title]': 'null' }, // else the browser shows it once more, as a tooltip
})
export class AccordionQuestionsComponent {
  readonly title = input('');
  /** The name of a drawing in assets/icons. */
  readonly icon = input<string>();
}
