/*
 * Draws the brand, takes away the launch screen after its first rendering, and sets off the
 * start-up on entering. The page itself doesn't choose where to go next; that is left to
 * `StartUpService`.
 */
import { Component, afterNextRender, inject } from '@angular/core';
import { LaunchScreen } from '../../../core/device/launch-screen';
import { prefersStillness } from '../../../core/device/prefers-stillness';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { AppVersionRepository } from '../../repositories/app-version.repository';
import { StartUpService } from '../../services/start-up/start-up.service';

/** Shows the brand while the start-up finds out where to lead. */
@Component({
  selector: 'app-splash-screen-v2',
  imports: [AnimationComponent],
  templateUrl: './splash-screen-v2.page.html',
  styleUrl: './splash-screen-v2.page.scss',
})
export class SplashScreenV2Page {
  private readonly startUp = inject(StartUpService);

  protected readonly prefersStillness = prefersStillness();
  protected readonly namedAppVersion = inject(AppVersionRepository).getNamedAppVersion();

  constructor() {
    // Fetched while the constructor's injection context is at hand, and kept for the callback that
    // runs later.
    const launchScreen = inject(LaunchScreen);
    // Hiding it before the first rendering could uncover an empty page.
    afterNextRender(() => void launchScreen.hide());
  }

  /**
   * Ionic calls this on each entry, also on a return to a page it kept, where `ngOnInit` wouldn't
   * run again.
   */
  ionViewWillEnter(): void {
    void this.startUp.leadOn();
  }
}
