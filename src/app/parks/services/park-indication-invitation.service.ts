import { Injectable, inject } from '@angular/core';
import { Router } from '@angular/router';
import { RouteNames } from '../../core/routes/route-names';
import { DialogService } from '../../ui/dialog/dialog.service';

/** Asks the driver which car park they miss. */
@Injectable({ providedIn: 'root' })
export class ParkIndicationInvitationService {
  private readonly dialog = inject(DialogService);
  private readonly router = inject(Router);

  open(): void {
    this.dialog.open({
      image: 'purple-pin',
      title: 'Indique estacionamentos para fazer parte da Vantro!',
      description: 'Receberemos com carinho sua sugestão e avaliaremos a possibilidade de parceria.',
      buttons: [
        {
          label: 'Indicar estacionamento',
          variant: 'secondary',
          surface: 'brand',
          size: 'medium',
          onClick: () => void this.indicate(),
        },
        {
          label: 'Talvez depois',
          variant: 'text',
          surface: 'light',
          size: 'medium',
          onClick: () => this.dialog.close(),
        },
      ],
    });
  }

  private async indicate(): Promise<void> {
    await this.router.navigate([RouteNames.parkIndication.page]);
    this.dialog.close();
  }
}
