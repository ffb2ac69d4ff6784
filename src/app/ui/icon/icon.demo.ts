/*
 * Shows the whole icon set as a grid, each icon once in the drawing's own colours and once in a
 * design token, with its name below. The title and the default component are the two exports that
 * the kit's table of demos needs.
 */
import { Component } from '@angular/core';
import drawings from './drawings.json';
import { IconComponent } from './icon.component';
import type { IconName } from './icon-name';

export const title = 'Ícones';

@Component({
  selector: 'app-icon-demo',
  imports: [IconComponent],
  template: `
    @for (name of names; track name) {
      <figure>
        <div>
          <app-icon [name]="name" size="28" />
          <app-icon [name]="name" size="28" color="icon-border-brand" />
        </div>
        <figcaption class="text-xs-regular">{{ name }}</figcaption>
      </figure>
    }
  `,
  styles: `
    :host {
      display: grid;
      grid-template-columns: repeat(auto-fill, minmax(5rem, 1fr));
      gap: var(--spacing-xl) var(--spacing-md);
      padding: var(--spacing-xl);
      text-align: center;
    }

    div {
      display: flex;
      gap: var(--spacing-sm);
      justify-content: center;
    }

    figcaption {
      overflow-wrap: anywhere;
    }
  `,
})
export default class IconDemo {
  /**
   * Object.keys returns plain strings; the cast holds because IconName is made of this same
   * table's keys, and a new entry appears here without further change.
   */
  readonly names = Object.keys(drawings) as IconName[];
}
