import { Component } from '@angular/core';

/** Says that the phone is offline, above every page. */
@Component({
  selector: 'app-offline-banner',
  host: { role: 'status' },
  template: `
    <p class="text-md-regular">
      Sem internet. Inicie ou encerre estadias normalmente. Sincronizaremos ao reconectar.
    </p>
    <img src="./assets/icons/wifi-off.svg" alt="" width="24" height="24" />
  `,
  styleUrl: './offline-banner.component.scss',
})
export class OfflineBannerComponent {}
