import { Injectable } from '@angular/core';
import { environment } from '../environment/environment';

/** Product analytics. Its library is big: it is fetched at the first report, and not at all without a token. */
@Injectable({ providedIn: 'root' })
export class Mixpanel {
  private library?: Promise<typeof import('mixpanel-browser').default | undefined>;

  async track(event: string, properties: object): Promise<void> {
    (await this.load())?.track(event, properties);
  }

  private load(): Promise<typeof import('mixpanel-browser').default | undefined> {
    return (this.library ??= this.start().catch(() => undefined));
  }

  private async start(): Promise<typeof import('mixpanel-browser').default | undefined> {
    const { token } = environment.mixpanel;
    if (!token) return undefined;
    const { default: mixpanel } = await import('mixpanel-browser');
    mixpanel.init(token, { persistence: 'localStorage' });
    return mixpanel;
  }
}
