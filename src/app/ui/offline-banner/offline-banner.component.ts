import { Component } from '@angular/core';
// In the code itself: when it is shown, a browser can't fetch it any more.
import wifiOff from '../../../assets/icons/wifi-off.svg' with { loader: 'dataurl' };

/** Says that the phone is offline, above every page. */
@Component({
  selector: 'app-offline-banner',
  host: { role: 'status' },
  template: `
    <p class="text-md-regular">
      Sem internet. Inicie ou encerre estadias normalmente. Sincronizaremos ao reconectar.
    </p>
    <img [src]="icon" alt="" width="24" height="24" />
  `,
  styleUrl: './offline-banner.component.scss',
})
export class OfflineBannerComponent {
  protected readonly icon = wifiOff;
}
