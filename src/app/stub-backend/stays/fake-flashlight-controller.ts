/*
 * Takes the place of the torch: both calls resolve at once and switch nothing.
 */
import { Injectable } from '@angular/core';
import { FlashlightController } from '../../stays/repositories/flashlight-controller';

@Injectable({ providedIn: 'root' })
export class FakeFlashlightController extends FlashlightController {
  override enableTorch = async (): Promise<void> => undefined;
  override disableTorch = async (): Promise<void> => undefined;
}
