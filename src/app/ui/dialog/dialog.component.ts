import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject } from '@angular/core';
import { ButtonBarComponent } from '../button/button-bar.component';
import { IconComponent } from '../icon/icon.component';
import { PopUpComponent } from '../pop-up/pop-up.component';
import { DialogService } from './dialog.service';

/** Draws the app's dialog while one is open. A page that can show dialogs has it once, outside its content. */
@Component({
  selector: 'app-dialog',
  imports: [ButtonBarComponent, IconComponent, NgComponentOutlet, PopUpComponent],
  templateUrl: './dialog.component.html',
  styleUrl: './dialog.component.scss',
  host: {
    '[attr.role]': 'isOpen() ? "dialog" : null',
    '[attr.aria-modal]': 'isOpen() || null', // else a screen reader would take the page for covered
    '[attr.aria-labelledby]': 'config()?.description && config()?.title ? "dialog-title" : null',
  },
})
export class DialogComponent {
  private readonly dialog = inject(DialogService);

  protected readonly config = this.dialog.config;
  protected readonly isOpen = this.dialog.isOpen;
  protected readonly hasImage = computed(() => !!this.config()?.image);
  protected readonly buttons = computed(() =>
    (this.config()?.buttons ?? []).map((button) => ({ ...button, icon: undefined })),
  );

  protected readonly close = (): void => this.dialog.close();
}
