/*
 * Holds the state behind the home header: which variant to draw, the vehicle to show and whether
 * the side menu is open. Inputs come from the page; a tap either opens the menu through a signal
 * or asks the overlay container for the sheet that selects a vehicle.
 */
import { Component, inject, input, signal } from '@angular/core';
import { IconShapeComponent } from '../../icon-shape/icon-shape.component';
import { IconComponent } from '../../icon/icon.component';
import { ViewContainerHolder } from '../../overlay/view-container-holder';
import { HomeSearchComponent } from '../home-search/home-search.component';
import { SideMenuComponent } from '../side-menu/side-menu.component';
import { CarPlateData } from './car-plate-data';
import { CarPlateStripComponent } from './car-plate-strip.component';

/**
 * Used twice: as the default, and by the transform when a page binds undefined. An empty text is
 * kept, as "??" replaces just null and undefined.
 */
const PLACEHOLDER = 'Para onde você vai?';

/** The header of the app's top-level pages. */
@Component({
  selector: 'app-header-home',
  imports: [
    CarPlateStripComponent,
    HomeSearchComponent,
    IconComponent,
    IconShapeComponent,
    SideMenuComponent,
  ],
  templateUrl: './header-home.component.html',
  styleUrl: './header-home.component.scss',
})
export class HeaderHomeComponent {
  /** Of the classic variant's search field. */
  readonly placeholder = input(PLACEHOLDER, { transform: (text?: string) => text ?? PLACEHOLDER });
  /**
   * The default holds while the input is unbound; a bound undefined stays undefined.
   */
  readonly variant = input<'classic' | 'modern' | undefined>('classic');
  readonly dataCarPlate = input<CarPlateData>();

  private readonly container = inject(ViewContainerHolder);

  protected readonly isMenuOpen = signal(false);

  openSideNavigation(): void {
    this.isMenuOpen.set(true);
  }

  async onClickCarPlateStrip(): Promise<void> {
    // The import sits inside the callback, so the sheet's code is not part of the header's own
    // bundle.
    await this.container.openOnce('vehicles', () =>
      import('../vehicle-sheets/select-vehicle-modal.component').then(
        ({ SelectVehicleModalComponent }) => SelectVehicleModalComponent,
      ),
    );
  }
}
