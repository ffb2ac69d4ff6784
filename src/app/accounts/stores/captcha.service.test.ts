/*
 * Checks the captcha's state in a production build, where a token is needed, and elsewhere, where
 * it counts as solved from the start.
 */
import { TestBed } from '@angular/core/testing';
import { environment } from '../../core/environment/environment';
import { CaptchaService } from './captcha.service';

describe('CaptchaService', () => {
  const build = (production: boolean): CaptchaService => {
    // The service reads the getter at each call, so the spy has to last for the whole test;
    // afterEach takes it off again.
    vi.spyOn(environment, 'production', 'get').mockReturnValue(production);
    return TestBed.inject(CaptchaService);
  };

  afterEach(() => vi.restoreAllMocks());

  it('keeps a production form shut until the captcha is solved', () => {
    const captcha = build(true);
    expect(captcha.getCaptchaStatus()).toEqual({ solved: false, token: null });
    expect(captcha.validateCaptcha('solution')).toBe(true);
    expect(captcha.validateCaptcha(null)).toBe(false);
    // A null token withdraws "solved" but leaves the last token in place; resetCaptcha clears
    // both.
    expect(captcha.getCaptchaStatus()).toEqual({ solved: false, token: 'solution' });
    captcha.resetCaptcha();
    expect(captcha.getCaptchaStatus()).toEqual({ solved: false, token: null });
  });

  it('is no hindrance elsewhere', () => {
    const captcha = build(false);
    expect(captcha.validateCaptcha()).toBe(true);
    expect(captcha.getCaptchaStatus()).toEqual({ solved: true, token: 'development' });
  });
});
