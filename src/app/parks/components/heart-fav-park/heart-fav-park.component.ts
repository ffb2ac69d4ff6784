/*
 * Looks up the favourite once at the start, keeps it in parkFav, and lets a tap add or remove it
 * through the favourite service. A tap waits for that lookup, so it acts on what is known and not
 * on an empty start. The service returns the favourite held afterwards, which becomes the new
 * state.
 */
import { Component, OnInit, inject, input, signal } from '@angular/core';
import { ModalController } from '../../../ui/modal/modal-controller';
import { BottomSheetComponent } from '../../../ui/bottom-sheet/bottom-sheet.component';
import { HeldFavorite } from '../../records/favorite-place';
import { PlaceType } from '../../records/place-type';
import { FavoriteDialogs, FavoriteService } from '../../services/favorite.service';
import { PlaceService } from '../../services/place.service';
import { HeartComponent } from '../heart/heart.component';

const DIALOGS: FavoriteDialogs = {
  nicknameHeader: 'Apelido para identificação (opcional)',
  confirm: 'Confirmar favorito',
  whenLeftOpen: 'cancel',
  notRemoved: 'Não foi possível remover esta garagem dos favoritos. Tente novamente mais tarde.',
  notAdded: 'não foi possível favoritar, tente novamente mais tarde!',
};

/** The heart of a park or a place: shows whether it is a favourite, and changes it. */
@Component({
  selector: 'app-heart-fav-park',
  imports: [HeartComponent],
  templateUrl: './heart-fav-park.component.html',
  styleUrl: './heart-fav-park.component.scss',
  host: { '[attr.aria-busy]': 'isBusy()' },
})
export class HeartFavParkComponent implements OnInit {
  /** A park's id, or the maps provider's id of a place. */
  readonly referenceId = input.required<string>();
  readonly favType = input.required<PlaceType>();
  readonly name = input('');
  readonly heartStrokeColor = input('black');
  readonly type = input<'only-heart' | 'button-with-heart' | 'heart-with-label'>('only-heart');

  private readonly favorites = inject(FavoriteService);
  private readonly modals = inject(ModalController);
  private readonly places = inject(PlaceService);
  /**
   * Null when the heart stands outside a bottom sheet; closeSheet() then goes straight to the
   * modal.
   */
  private readonly sheet = inject(BottomSheetComponent, { optional: true });

  protected readonly parkFav = signal<HeldFavorite | undefined>(undefined);
  protected readonly isBusy = signal(false);
  private search?: Promise<void>;

  /**
   * Started here and not in the constructor, because a required input has no value until Angular
   * has set it.
   */
  ngOnInit(): void {
    this.search = this.findFavorite();
  }

  protected async toggle(): Promise<void> {
    // Taps during a change are dropped, not queued: a second one would act on the same parkFav and
    // repeat the change.
    if (this.isBusy()) return;
    this.isBusy.set(true);
    // Runs after a failure, too, or the heart would stay busy for good.
    await this.changeFavorite().finally(() => this.isBusy.set(false));
  }

  private async changeFavorite(): Promise<void> {
    await this.search; // a favourite not found yet would be added again
    if (this.parkFav() && this.type() === 'button-with-heart') return; // which only adds
    const held = await this.favorites.toggleFavorite(
      {
        currentFav: this.parkFav(),
        referenceId: this.referenceId(),
        name: this.name(),
        favType: this.favType(),
        leavePage: () => void this.closeSheet(),
      },
      DIALOGS,
    );
    // Undefined when nothing is held any more, which is also how parkFav starts.
    this.parkFav.set(held);
  }

  private async findFavorite(): Promise<void> {
    const favorites = await this.places.getFavoritePlaces();
    this.parkFav.set(favorites.find(({ referenceId }) => referenceId === this.referenceId()));
  }

  private async closeSheet(): Promise<void> {
    this.sheet?.closeBottomSheet();
    // Asked for only when needed, as the modal on top may change; with none open, nothing is
    // dismissed.
    await (await this.modals.getTop())?.dismiss();
  }
}
