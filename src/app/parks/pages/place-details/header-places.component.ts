/*
 * Shows the chosen place with its distance, a heart for favourites and a way to share it. The
 * place comes from the parking service, while the distance comes from the parent, which may learn
 * it later or not at all. Going back is left to the parent through an output.
 */
import { Component, inject, input, output } from '@angular/core';
import { ShareSheet } from '../../../core/device/share-sheet';
import { environment } from '../../../core/environment/environment';
import { IconShapeComponent } from '../../../ui/icon-shape/icon-shape.component';
import { IconComponent } from '../../../ui/icon/icon.component';
import { DistancePipe } from '../../../ui/pipes/distance.pipe';
import { ToastController } from '../../../ui/toast/toast-controller';
import { HeartFavParkComponent } from '../../components/heart-fav-park/heart-fav-park.component';
import { PlaceType } from '../../records/place-type';
import { ParkingService } from '../../services/parking.service';

const INVITATION = '*Estacione com até 30% de desconto! Baixe o app Vantro e pague a sua estadia por ele.*';

/** The place that was searched for, and what can be done with it. */
@Component({
  selector: 'app-header-places',
  imports: [DistancePipe, HeartFavParkComponent, IconComponent, IconShapeComponent],
  templateUrl: './header-places.component.html',
  styleUrl: './header-places.component.scss',
})
export class HeaderPlacesComponent {
  /** From the user to the place, in metres. */
  readonly selectedPlacePosition = input<number>();
  readonly goToBack = output();

  private readonly shareSheet = inject(ShareSheet);
  private readonly toasts = inject(ToastController);

  /**
   * Read once, when the component is created; a place chosen afterwards in the service does not
   * change this header.
   */
  protected readonly place = inject(ParkingService).placeSelected;
  protected readonly favType = PlaceType.place;

  protected async share(): Promise<void> {
    // Without a place, or without its description, the invitation is still shared, followed by an
    // empty text.
    const text = `${INVITATION}\n\n${this.place?.description ?? ''}\n\n`;
    try {
      await this.shareSheet.open({ text, url: environment.appDownloadURL });
    } catch {
      // A rejected share ends here as a message, so the caller gets no rejection to handle.
      await this.toasts.showErrorMessage('Erro ao tentar compartilhar');
    }
  }
}
