/*
 * Draws one place as a button with an icon, up to three lines of text and a chevron. The parent
 * hands the promise of its click handler to showWait, and until that settles the row shows a
 * spinner instead of the chevron and takes no taps.
 */
import { Component, computed, input, signal } from '@angular/core';
import { IonSpinner } from '@ionic/angular/ion-spinner';
import type { IconName } from '../../../ui/icon/icon-name';
import { IconComponent } from '../../../ui/icon/icon.component';

/** A place in a list of places: `<app-search-address #row (click)="row.showWait(goTo(place))" />` */
@Component({
  selector: 'app-search-address',
  imports: [IconComponent, IonSpinner],
  template: `
    <button type="button">
      <app-icon size="24" [name]="state()" [color]="iconColor()" />
      <span class="texts">
        @if (nickname()) {
          <span class="line text-md-bold">{{ nickname() }}</span>
        }
        @if (title()) {
          <span class="text-md-demibold">{{ title() }}</span>
        }
        @if (description()) {
          <span class="line text-md-regular">{{ description() }}</span>
        }
      </span>
      @if (isWaiting()) {
        <ion-spinner name="crescent" aria-label="Carregando" />
      } @else {
        <app-icon size="24" name="chevron_direita" color="icon-border-subtle" />
      }
    </button>
  `,
  styleUrls: ['../place-row.scss', './search-address-item.component.scss'],
  host: {
    '[attr.title]': 'null', // else the browser shows it once more, as a tooltip
    '[style.pointer-events]': "isWaiting() ? 'none' : null", // a second tap would begin to look the place up anew
  },
})
export class SearchAddressItemComponent {
  readonly state = input<IconName>('favorito_ligado');
  /**
   * The three texts are optional, and an empty or missing one leaves out its line.
   */
  readonly nickname = input<string | undefined>('');
  readonly title = input<string | undefined>('');
  readonly description = input<string>();

  /**
   * The filled favourite icon, which is also the default, gets the brand colour; other icons stay
   * subtle.
   */
  protected readonly iconColor = computed(() =>
    this.state() === 'favorito_ligado' ? 'brand-400' : 'icon-border-subtle',
  );
  protected readonly isWaiting = signal(false);

  /**
   * The spinner also goes when the promise is rejected, or the row would stay blocked. The
   * rejection itself is passed on to the caller.
   */
  async showWait(opened: Promise<unknown>): Promise<void> {
    this.isWaiting.set(true);
    await opened.finally(() => this.isWaiting.set(false));
  }
}
