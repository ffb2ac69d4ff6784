import { Location } from '@angular/common';
import { Injectable, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { RouteNames } from '../../../core/routes/route-names';

export interface BackTarget {
  /** A route; it wins over the action. */
  readonly backTo?: string;
  readonly backAction?: () => void;
}

/** Where the back control of every header leads. */
@Injectable({ providedIn: 'root' })
export class BackNavigation {
  private readonly location = inject(Location);
  private readonly navigation = inject(NavController);

  async goBack({ backTo, backAction }: BackTarget = {}): Promise<void> {
    if (backTo) await this.navigation.navigateBack(backTo);
    else if (backAction) backAction();
    else if (this.isFirstPage() || !(await this.navigation.pop())) await this.goHome();
  }

  /** The app was opened at this page, or reloaded on it: there is none before it. */
  private isFirstPage(): boolean {
    const state = this.location.getState() as { navigationId?: number } | null;
    return (state?.navigationId ?? 1) <= 1;
  }

  private goHome(): Promise<boolean> {
    return this.navigation.navigateBack(RouteNames.home.main, { replaceUrl: true });
  }
}
