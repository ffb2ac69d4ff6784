/*
 * Stacks four variants of the menu header above a short page, to compare their looks and switches.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { AppBarWithMenuComponent } from './app-bar-with-menu.component';

export const title = 'Barra com menu (kit antigo)';
export const frame = 'screen';

/**
 * The host has display: contents, so the headers and the content take part directly in the layout
 * around the demo. The bare attributes count as true through the header's booleanAttribute
 * transform.
 */
@Component({
  selector: 'app-bar-with-menu-demo',
  imports: [AppBarWithMenuComponent, IonContent],
  template: `
    <app-bar-with-menu showGreetingLabel />
    <app-bar-with-menu role="tertiary" />
    <app-bar-with-menu role="tertiary" isSearchPage noSafeArea />
    <app-bar-with-menu role="secondary" showGreetingLabel />
    <ion-content class="ion-padding">
      <p class="text-lg-regular">O conteúdo da página começa sobre o bloco.</p>
    </ion-content>
  `,
  styles: `
    :host {
      display: contents;
    }

    ion-content {
      --background: transparent;
      --padding-top: 24px;
      --padding-start: 24px;
    }
  `,
})
export default class AppBarWithMenuDemo {}
