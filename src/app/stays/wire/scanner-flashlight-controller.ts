/*
 * Switches the scanner's light by passing both calls straight to the device's torch; it keeps no
 * state, and a failure of the torch reaches the caller.
 */
import { Injectable, inject } from '@angular/core';
import { CameraTorch } from '../../core/device/camera-torch';
import { FlashlightController } from '../repositories/flashlight-controller';

@Injectable({ providedIn: 'root' })
export class ScannerFlashlightController extends FlashlightController {
  private readonly torch = inject(CameraTorch);

  override enableTorch(): Promise<void> {
    return this.torch.turnOn();
  }

  override disableTorch(): Promise<void> {
    return this.torch.turnOff();
  }
}
