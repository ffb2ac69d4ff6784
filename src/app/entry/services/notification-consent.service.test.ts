/*
 * Runs ask through the ways a user can answer. Each row lists the states that the phone reports
 * one after the other, and what its own prompt says; the test then compares the answer, the number
 * of alerts, the visits to the settings and what the marketing service was told.
 */
import { TestBed } from '@angular/core/testing';
import { AlertController } from '@ionic/angular/alert-controller';
import { MarketingPush } from '../../core/device/marketing-push';
import { NotificationPermission } from '../../core/device/notification-permission';
import { PhoneSettings } from '../../core/device/phone-settings';
import { NotificationConsentService } from './notification-consent.service';

/**
 * One denied part is enough to count as denied, and one open part is enough to be asked; only both
 * granted count as granted.
 */
const GRANTED = { receive: 'granted', display: 'granted' };
const DENIED = { receive: 'granted', display: 'denied' };
const OPEN = { receive: 'prompt', display: 'granted' };

describe('NotificationConsentService', () => {
  // A visit to the settings means two alerts: the offer, and the one that waits beneath the
  // settings. A refusal at the prompt shows the offer too, but tells the marketing service
  // nothing, hence no ends in that row.
  it.each([
    { when: 'given already', states: [GRANTED], answer: 'granted', alerts: 0 },
    { when: 'given when asked', states: [OPEN], toPrompt: 'granted', answer: 'granted', alerts: 0 },
    { when: 'refused when asked', states: [OPEN], toPrompt: 'denied', answer: 'denied', alerts: 1 },
    { when: 'refused before and now', states: [DENIED], answer: 'denied', alerts: 1, ends: true },
    {
      when: 'then given in the settings',
      states: [DENIED, GRANTED],
      visits: true,
      answer: 'granted',
      alerts: 2,
    },
    {
      when: 'not given there either',
      states: [DENIED, DENIED],
      visits: true,
      answer: 'denied',
      alerts: 2,
      ends: true,
    },
    { when: 'not to be found out', states: [], answer: 'denied', alerts: 0 },
  ])('$when: $answer', async ({ states, toPrompt, answer, alerts, visits = false, ends = false }) => {
    const present = vi.fn();
    const allow = vi.fn();
    const openNotifications = vi.fn();
    // A copy, since shift below would empty the row's own array.
    const left = [...states];
    const create = async ({ buttons }: { buttons: { role?: string }[] }): Promise<object> => {
      // Button 1 of the first alert carries the role that leads to the settings; button 0 cancels.
      const role = buttons[visits ? 1 : 0]?.role;
      return { present, onDidDismiss: async () => ({ role }) };
    };
    // With no state left the reading fails, which ask turns into a refusal without an alert.
    const current = async (): Promise<object> => left.shift() ?? Promise.reject(new Error('no service'));
    TestBed.overrideProvider(AlertController, { useValue: { create } });
    TestBed.overrideProvider(MarketingPush, { useValue: { allow } });
    TestBed.overrideProvider(NotificationPermission, { useValue: { current, ask: async () => toPrompt } });
    TestBed.overrideProvider(PhoneSettings, { useValue: { openNotifications } });

    expect(await TestBed.inject(NotificationConsentService).ask()).toBe(answer);
    expect(present).toHaveBeenCalledTimes(alerts);
    expect(openNotifications).toHaveBeenCalledTimes(visits ? 1 : 0);
    expect(allow.mock.calls).toEqual(ends ? [[false]] : []);
  });
});
