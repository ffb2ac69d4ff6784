import { Injectable } from '@angular/core';
import { environment } from '../../core/environment/environment';

export interface CaptchaStatus {
  readonly solved: boolean;
  readonly token: string | null;
}

/** The captcha of the form on screen. Only production builds show one; elsewhere it counts as solved. */
@Injectable({ providedIn: 'root' })
export class CaptchaService {
  private captchaSolved = false;
  private captchaToken: string | null = null;

  /** Takes the widget's token, or its word that there is none; tells whether the captcha is solved. */
  validateCaptcha(token?: string | null): boolean {
    if (!environment.production) return true;
    this.captchaSolved = !!token;
    if (token) this.captchaToken = token;
    return this.captchaSolved;
  }

  getCaptchaStatus(): CaptchaStatus {
    return environment.production
      ? { solved: this.captchaSolved, token: this.captchaToken }
      : { solved: true, token: environment.developmentCaptchaToken };
  }

  resetCaptcha(): void {
    this.captchaSolved = false;
    this.captchaToken = null;
  }
}
