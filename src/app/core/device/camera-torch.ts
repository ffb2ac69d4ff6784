import { Injectable } from '@angular/core';

/** The light beside the camera. It shines only while a camera runs, so whoever starts one names it here. */
@Injectable({ providedIn: 'root' })
export class CameraTorch {
  private camera?: MediaStreamTrack;

  /** The camera now running, or none. */
  belongsTo(camera: MediaStreamTrack | undefined): void {
    this.camera = camera;
  }

  async turnOn(): Promise<void> {
    if (!this.camera) throw new Error('No camera is running');
    await this.shine(this.camera, true);
  }

  /** Without a camera it is off already. */
  async turnOff(): Promise<void> {
    if (this.camera) await this.shine(this.camera, false);
  }

  private async shine(camera: MediaStreamTrack, torch: boolean): Promise<void> {
    // Browsers know this constraint; the language's own types don't yet.
    const light: object = { torch };
    await camera.applyConstraints({ advanced: [light] });
  }
}
