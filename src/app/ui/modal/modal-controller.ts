import { Injectable } from '@angular/core';
// eslint-disable-next-line no-restricted-imports -- the one place that may
import { ModalController as IonicModalController } from '@ionic/angular/modal-controller';

/** Ionic's modals, provided here and not with the app, so that their code comes with the first page that opens one. */
@Injectable({ providedIn: 'root' })
export class ModalController extends IonicModalController {}
