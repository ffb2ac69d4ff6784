/** The torch of the code scanner. A phone whose torch can't be switched makes the call fail. */
export abstract class FlashlightController {
  abstract enableTorch(): Promise<void>;
  abstract disableTorch(): Promise<void>;
}
