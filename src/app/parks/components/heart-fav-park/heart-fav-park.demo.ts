/*
 * Shows the heart in its three looks, each with two ids, six states in all. The label above each
 * is its type.
 */
import { Component } from '@angular/core';
import { KitStateComponent } from '../../../ui/kit/kit-state.component';
import { PlaceType } from '../../records/place-type';
import { HeartFavParkComponent } from './heart-fav-park.component';

export const title = 'Favoritos';

@Component({
  selector: 'app-heart-fav-park-demo',
  imports: [HeartFavParkComponent, KitStateComponent],
  template: `
    @for (type of types; track type) {
      @for (id of ids; track id) {
        <app-kit-state [label]="type">
          <app-heart-fav-park [referenceId]="id" [favType]="park" [type]="type" name="Garagem" />
        </app-kit-state>
      }
    }
  `,
})
export default class HeartFavParkDemo {
  /**
   * The const assertion keeps the literal types, which the heart's type input demands; plain
   * strings wouldn't compile.
   */
  readonly types = ['only-heart', 'button-with-heart', 'heart-with-label'] as const;
  /** The second is a favourite from the start. */
  readonly ids = ['213', 'dcbf1g2b-e213-5148-be3g-d2cf9c1f7c6f'];
  /**
   * A template sees only members of its class, hence a field for the enum's value.
   */
  readonly park = PlaceType.park;
}
