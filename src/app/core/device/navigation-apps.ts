import { Injectable } from '@angular/core';
import { AppLauncher } from '@capacitor/app-launcher';
import { Capacitor } from '@capacitor/core';

export interface InstalledNavigationApps {
  readonly appleMaps: boolean;
  readonly googleMaps: boolean;
  readonly waze: boolean;
}

/** The navigation apps on this phone. iOS answers only for schemes that the app's Info.plist names. */
@Injectable({ providedIn: 'root' })
export class NavigationApps {
  async installed(): Promise<InstalledNavigationApps> {
    const [appleMaps, googleMaps, waze] = await Promise.all([
      this.canOpen('maps://'),
      this.canOpen('comgooglemaps://'),
      this.canOpen('waze://'),
    ]);
    return { appleMaps, googleMaps, waze };
  }

  private async canOpen(url: string): Promise<boolean> {
    // In a browser the plugin says yes to everything.
    return Capacitor.isNativePlatform() && (await AppLauncher.canOpenUrl({ url })).value;
  }
}
