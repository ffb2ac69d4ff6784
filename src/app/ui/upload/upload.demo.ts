/*
 * Shows the upload button together with a pill for each file picked. Two fixed pills, one with a
 * long name, let the layout be seen before anything is chosen.
 */
import { Component, signal } from '@angular/core';
import { KitStateComponent } from '../kit/kit-state.component';
import { PillComponent } from '../pill/pill.component';
import { UploadComponent } from './upload.component';
import { UploadedFile } from './uploaded-file';

export const title = 'Envio de arquivos';

@Component({
  selector: 'app-upload-demo',
  imports: [KitStateComponent, PillComponent, UploadComponent],
  template: `
    <app-kit-state label="app-upload e um app-pill por arquivo">
      <app-upload
        label="Enviar arquivo(s)"
        color="var(--complementary-secondary)"
        (onFileInput)="files.set($event)"
      />
      <div>
        <app-pill label="recibo.png" />
        <app-pill label="foto-da-placa-do-meu-carro.jpeg" />
        @for (file of files(); track file) {
          <app-pill [label]="file.name" />
        }
      </div>
    </app-kit-state>
  `,
  styles: `
    div {
      display: flex;
      flex-wrap: wrap;
      gap: var(--spacing-md);
    }
  `,
})
export default class UploadDemo {
  /**
   * A new pick replaces the previous one instead of adding to it. Pills are tracked by file
   * object, so two files of the same name each get their own.
   */
  readonly files = signal<UploadedFile[]>([]);
}
