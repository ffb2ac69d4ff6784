/*
 * Loads the demos and lists them as links to their own pages, with title and name.
 */
import { Component, resource } from '@angular/core';
import { RouterLink } from '@angular/router';
import { IonContent } from '@ionic/angular/ion-content';
import { demos } from './demos';

/** The list of parts. */
@Component({
  selector: 'app-kit',
  imports: [IonContent, RouterLink],
  template: `
    <ion-content>
      <h1 class="display-md-bold">Kit</h1>
      <nav>
        @for (part of parts.value(); track part.name) {
          <a class="text-lg-demibold" [routerLink]="['/kit', part.name]">
            {{ part.title }} <span class="text-sm-regular">{{ part.name }}</span>
          </a>
        }
      </nav>
    </ion-content>
  `,
  styleUrl: './kit.page.scss',
})
export class KitPage {
  readonly parts = resource({
    // A title is known only once its demo has been loaded, so no link appears before the last one
    // is in. The links keep the order of the entries in demos.
    loader: () =>
      Promise.all(Object.entries(demos).map(async ([name, load]) => ({ name, title: (await load()).title }))),
  });
}
