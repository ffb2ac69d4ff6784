/*
 * Draws the top of a modal sheet and closes the sheet when its button is tapped. It gets no
 * reference to its modal and asks the controller for the topmost one instead. The arrow drawing
 * points up, so the styles turn it by 180 degrees.
 */
import { Component, inject } from '@angular/core';
import { IonIcon } from '@ionic/angular/ion-icon';
import { ModalController } from '../../modal/modal-controller';

/** The grab bar at the top of a modal sheet, with an arrow that closes it. */
@Component({
  selector: 'app-simple-modal-app-bar',
  imports: [IonIcon],
  template: `
    <img src="assets/icons/modal-bar.svg" alt="" width="55" height="6" />
    <button type="button" id="control-icon" aria-label="Fechar" (click)="closeModal()">
      <ion-icon aria-hidden="true" src="assets/icons/arrow-up.svg" />
    </button>
  `,
  styles: `
    :host {
      position: relative;
      display: grid;
      flex: none;
      place-items: center;
      height: 44px;
      background: var(--neutral-primary);
    }

    button {
      position: absolute;
      right: 10px;
      display: grid;
      place-items: center;
      width: 44px;
      height: 44px;
      padding: 0;
      font-size: 24px;
      color: var(--main-secondary);
      background: none;
      border: 0;
    }

    ion-icon {
      transform: rotate(180deg) scale(1.3);
    }
  `,
})
export class SimpleModalAppBarComponent {
  private readonly modals = inject(ModalController);

  /**
   * Closes whichever modal is on top at the tap, so one opened above this sheet would go first.
   * With none open, nothing happens.
   */
  async closeModal(): Promise<void> {
    await (await this.modals.getTop())?.dismiss();
  }
}
