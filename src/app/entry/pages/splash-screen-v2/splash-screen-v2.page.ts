import { ChangeDetectionStrategy, Component, inject } from '@angular/core';
import { AnimationComponent } from '../../../ui/animation/animation.component';
import { AppVersionRepository } from '../../repositories/app-version.repository';
import { StartUpService } from '../../services/start-up/start-up.service';

/** Shows the brand while the start-up finds out where to lead. */
@Component({
  selector: 'app-splash-screen-v2',
  imports: [AnimationComponent],
  changeDetection: ChangeDetectionStrategy.OnPush,
  templateUrl: './splash-screen-v2.page.html',
  styleUrl: './splash-screen-v2.page.scss',
})
export class SplashScreenV2Page {
  private readonly startUp = inject(StartUpService);

  protected readonly namedAppVersion = inject(AppVersionRepository).getNamedAppVersion();

  ionViewWillEnter(): void {
    void this.startUp.leadOn();
  }
}
