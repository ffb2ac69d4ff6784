import { Component, inject, input, output } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { IonIcon } from '@ionic/angular/ion-icon';
import { PhoneFiles, PickedMedia } from '../../core/device/phone-files';
import { openAlert } from '../alert/open-alert';
import { UploadedFile } from './uploaded-file';

/** Lets the user pick files from the gallery. How many and how large they may be is the page's to say. */
@Component({
  selector: 'app-upload',
  imports: [IonIcon],
  template: `
    <button type="button" [style.color]="color()" (click)="pick()">
      <ion-icon src="assets/icons/attached-color.svg" aria-hidden="true" />
      <span class="body-2-semibold">{{ label() }}</span>
    </button>
  `,
  styles: `
    button {
      display: flex;
      gap: 10px;
      align-items: center;
      width: 100%;
      min-height: 44px;
      background: none;
    }

    ion-icon {
      font-size: 20px;
      stroke-width: 2px;
    }
  `,
})
export class UploadComponent {
  readonly label = input('');
  readonly color = input<string>();
  /** All files of one pick, in the picker's order. */
  // eslint-disable-next-line @angular-eslint/no-output-on-prefix -- the name its pages know it by
  readonly onFileInput = output<UploadedFile[]>();

  private readonly files = inject(PhoneFiles);
  private readonly alerts = inject(AlertController);

  protected async pick(): Promise<void> {
    if (!(await this.files.canRead())) return this.explainPermission();
    try {
      const picked = await this.files.pickMedia();
      const files = await Promise.all(picked.map((file) => this.read(file)));
      if (files.length > 0) this.onFileInput.emit(files);
    } catch {
      // The user left the gallery, or a file can't be read: the page stays as it was.
    }
  }

  private async read(file: PickedMedia): Promise<UploadedFile> {
    const { name, size, type } = file;
    return { blob: await this.files.read(file), name, size, type };
  }

  private async explainPermission(): Promise<void> {
    await openAlert(this.alerts, {
      header: 'Permitir leitura de arquivos',
      message:
        'Para continuar, precisamos que autorize a leitura de arquivos em seu dispositivo.<br>' +
        'Apenas teremos acesso aos arquivos que você selecionar.',
      buttons: [
        { text: 'Negar', role: 'cancel' },
        { text: 'Permitir', handler: () => void this.files.askToRead().then(() => this.pick()) },
      ],
    });
  }
}
