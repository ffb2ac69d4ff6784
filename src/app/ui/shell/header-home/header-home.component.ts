import { ChangeDetectionStrategy, Component, input, signal } from '@angular/core';
import { IconShapeComponent } from '../../icon-shape/icon-shape.component';
import { IconComponent } from '../../icon/icon.component';
import { SideBarComponent } from '../side-menu/side-bar.component';
import { CarPlateData } from './car-plate-data';

/** The header of the app's top-level pages. */
@Component({
  selector: 'app-header-home',
  imports: [IconComponent, IconShapeComponent, SideBarComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './header-home.component.html',
  styleUrl: './header-home.component.scss',
})
export class HeaderHomeComponent {
  readonly placeholder = input<string>();
  readonly variant = input<'classic' | 'modern' | undefined>('classic');
  readonly dataCarPlate = input<CarPlateData>();

  protected readonly isMenuOpen = signal(false);

  openSideNavigation(): void {
    this.isMenuOpen.set(true);
  }
}
