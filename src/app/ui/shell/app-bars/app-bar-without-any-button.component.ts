import { Component, booleanAttribute, input } from '@angular/core';

/** The header of legacy pages that offer no way back. */
@Component({
  selector: 'app-bar-without-any-button',
  template: `
    <header class="bar filled" [class.squared]="squared()">
      <h1 class="body-1-semibold">{{ title() }}</h1>
    </header>
  `,
  styleUrl: './app-bar.scss',
  host: { '[attr.title]': 'null' }, // else the browser shows it once more, as a tooltip
})
export class AppBarWithoutAnyButtonComponent {
  readonly title = input<string>();
  readonly squared = input(false, { transform: booleanAttribute });
}
