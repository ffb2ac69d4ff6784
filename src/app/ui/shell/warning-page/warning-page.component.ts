/*
 * Puts a fixed warning picture, a title and a description into the frame of `app-ds-page`. It
 * keeps no state of its own: `config` fills the section, while header and footer are handed on as
 * they came.
 */
import { Component, input } from '@angular/core';
import { DsPageFooter, DsPageHeader } from '../ds-page/ds-page-config';
import { DsPageComponent } from '../ds-page/ds-page.component';
import { WarningConfig } from './warning-config';

/** A whole page that says why something can't be done now. */
@Component({
  selector: 'app-warning',
  imports: [DsPageComponent],
  template: `
    <app-ds-page [header]="header()" [footer]="footer()">
      <section>
        <img src="assets/illustrations/ds/warning.svg" alt="" width="160" height="160" />
        <h2 class="display-md-demibold">{{ config().title }}</h2>
        <p class="text-lg-regular">{{ config().description }}</p>
      </section>
    </app-ds-page>
  `,
  styleUrl: './warning-page.component.scss',
})
export class WarningPageComponent {
  readonly config = input.required<WarningConfig>();
  readonly header = input.required<DsPageHeader>();
  /**
   * May be left out; `app-ds-page` then gets undefined as its footer.
   */
  readonly footer = input<DsPageFooter>();
}
