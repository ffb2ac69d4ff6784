import { Injectable, inject } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { NavController } from '@ionic/angular/nav-controller';
import { AuthRepository } from '../../accounts/repositories/auth.repository';
import { RouteNames } from '../../core/routes/route-names';
import { openAlert } from '../../ui/alert/open-alert';
import { ToastController } from '../../ui/toast/toast-controller';
import { HeldFavorite, heldFavorite } from '../records/favorite-place';
import { PlaceType } from '../records/place-type';
import { PlaceRepository } from '../repositories/place.repository';
import { PlaceService } from './place.service';

export interface FavoriteToggle {
  /** The favourite held now, if it is one. */
  readonly currentFav?: HeldFavorite;
  /** A park's id, or the maps provider's id of a place. */
  readonly referenceId: string;
  /** The nickname of who gives none. */
  readonly name: string;
  readonly favType: PlaceType;
  /** Closes what would stay open over the sign-up form. */
  readonly leavePage?: () => void;
}

/** How the dialogs of a toggle speak. */
export interface FavoriteDialogs {
  readonly nicknameHeader: string;
  readonly confirm: string;
  /** What closing the question for a nickname without an answer means. */
  readonly whenLeftOpen: 'add' | 'cancel';
  readonly notRemoved: string;
  readonly notAdded: string;
}

const DIALOGS: FavoriteDialogs = {
  nicknameHeader: 'Apelido (opcional)',
  confirm: 'Confirmar',
  whenLeftOpen: 'add',
  notRemoved: 'Não foi possível remover dos favoritos. Tente novamente.',
  notAdded: 'Não foi possível favoritar. Tente novamente.',
};

/** Adds a park or a place to the user's favourites, or removes it. */
@Injectable({ providedIn: 'root' })
export class FavoriteService {
  private readonly alerts = inject(AlertController);
  private readonly auth = inject(AuthRepository);
  private readonly favorites = inject(PlaceService);
  private readonly navigation = inject(NavController);
  private readonly places = inject(PlaceRepository);
  private readonly toasts = inject(ToastController);

  /** Gives the favourite held afterwards, or none. */
  async toggleFavorite(toggle: FavoriteToggle, dialogs = DIALOGS): Promise<HeldFavorite | undefined> {
    const { currentFav, leavePage } = toggle;
    if (!(await this.ensureAuthenticated(leavePage))) return currentFav;
    return currentFav ? this.removeFavorite(currentFav, dialogs) : this.createFavorite(toggle, dialogs);
  }

  /** Whoever isn't signed in is invited to sign up. */
  private async ensureAuthenticated(leavePage?: () => void): Promise<boolean> {
    if ((await this.auth.getSignedInUser()).isJust()) return true;

    const alert = await openAlert(this.alerts, {
      backdropDismiss: false,
      message: 'Para favoritar uma garagem e facilitar sua navegação, crie sua conta agora!',
      buttons: [{ text: 'Cancelar', role: 'cancel' }, { text: 'Criar conta' }],
    });
    const { role } = await alert.onDidDismiss();
    if (role !== 'cancel') {
      leavePage?.();
      await this.navigation.navigateForward(RouteNames.auth.signUp.form);
    }
    return false;
  }

  private async removeFavorite(
    favorite: HeldFavorite,
    { notRemoved }: FavoriteDialogs,
  ): Promise<HeldFavorite | undefined> {
    const removal = await this.places.deleteFavPlace(favorite.id);
    if (removal.isLeft()) {
      await this.toasts.showErrorMessage(notRemoved);
      return favorite;
    }
    await this.favorites.forgetFavorites();
    return undefined;
  }

  private async createFavorite(
    { referenceId, name, favType }: FavoriteToggle,
    dialogs: FavoriteDialogs,
  ): Promise<HeldFavorite | undefined> {
    const nickname = await this.askForNickname(dialogs);
    if (nickname === undefined) return undefined;

    const favorite = { id: referenceId, nickname: nickname || name, type: favType };
    const created = await this.places.createFavoritePlace(favorite);
    if (created.isLeft()) {
      await this.toasts.showErrorMessage(dialogs.notAdded);
      return undefined;
    }
    await this.favorites.forgetFavorites();
    return heldFavorite(created.extract());
  }

  /** May be empty; nothing when the user thinks better of it. */
  private async askForNickname(dialogs: FavoriteDialogs): Promise<string | undefined> {
    const alert = await openAlert(this.alerts, {
      header: dialogs.nicknameHeader,
      inputs: [{ name: 'nickName', type: 'text', placeholder: 'Criar apelido' }],
      buttons: [{ text: 'Cancelar', role: 'cancel' }, { text: dialogs.confirm }],
    });
    const { role, data } = await alert.onDidDismiss<{ values?: { nickName?: string } }>();
    if (role === 'cancel' || (!data?.values && dialogs.whenLeftOpen === 'cancel')) return undefined;
    return data?.values?.nickName ?? '';
  }
}
