/*
 * Loads the demo that belongs to the given name and renders its default component. A demo whose
 * frame is 'screen' gets the page to itself; any other is put under a heading with its title,
 * inside an ion-content.
 */
import { NgComponentOutlet } from '@angular/common';
import { Component, input, resource } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { demos } from './demos';

/** One part in all its states, at "kit/" and the part's name. */
@Component({
  selector: 'app-kit-part',
  imports: [IonContent, NgComponentOutlet],
  template: `
    @if (demo.value(); as demo) {
      @if (demo.frame === 'screen') {
        <ng-container *ngComponentOutlet="demo.default" />
      } @else {
        <ion-content>
          <h1 class="display-sm-bold">{{ demo.title }}</h1>
          <ng-container *ngComponentOutlet="demo.default" />
        </ion-content>
      }
    }
  `,
  styles: `
    h1 {
      padding: var(--spacing-xl) var(--spacing-xl) 0;
    }
  `,
})
export class KitPartPage {
  readonly name = input.required<string>();
  /**
   * Loads again whenever the name changes. A name without an entry in demos gives undefined, and
   * the template then shows nothing.
   */
  readonly demo = resource({ params: this.name, loader: async ({ params: name }) => demos[name]?.() });
}
