/**
 * The settings of a build, with harmless values: no key here opens anything.
 * `APP_SETTINGS` names a JSON file that is merged over them at build and serve time.
 */
export const ENVIRONMENT_DEFAULTS = {
  appVersion: { api: 1, major: 17, minor: 0, patch: 8 },
  /** "web" unless a native build says "android" or "ios". */
  platform: 'web',
  production: false,
  provider: 'fake',
  apiBaseURL: 'https://api.vantro.example',
  vantroMainURL: 'https://www.vantro.example/',
  /** Where people get the app; it goes along when a user shares a place. */
  appDownloadURL: 'https://www.vantro.example/baixe-o-app',
  sentryDsn: '',
  captchaKey: '',
  /** Sent in place of a solved captcha by builds that show none. */
  developmentCaptchaToken: 'development',
  googleMapsAPIKey: '',
  firebase: {
    apiKey: 'no-key',
    authDomain: 'vantro.example',
    databaseURL: 'https://database.vantro.example',
    projectId: 'vantro-example',
    storageBucket: 'storage.vantro.example',
    messagingSenderId: '000000000000',
    appId: '1:000000000000:web:0000000000000000000000',
    measurementId: 'G-0000000000',
  },
  emailable: { url: 'https://email-check.vantro.example/v1', token: '' },
  mixpanel: { token: '' },
  smartlook: { apiKey: '' },
  socket: { url: 'https://api.vantro.example' },
  auth: { google: { clientId: '', iosClientId: '' }, facebook: { appId: '' } },
  zendeskAIChatScriptSrc: '',
  tdsPagarmeSdkUrl: '',
  tdsCieloSdkUrl: '',
  /** Another address for the identity provider's client (a test server); empty means the provider's own. */
  identityURL: '',
  /** The attribution service's links; its "/update-app" leads each phone to its store. */
  attributionLinkURL: 'https://link.vantro.example',
  /** Tells the phone's public address, as JSON with `ip`; a card's 3-D Secure check wants it. */
  ipAddressURL: 'https://ip.vantro.example/',
  /** Tiles of the browser's map, with {z}, {x} and {y}; empty draws names and distances instead of streets. */
  mapTilesURL: '',
  /** With the provider "fake": "new" starts signed out, "canned" with a running stay, a plan and debts. */
  fakeStart: 'new',
};

/** What the settings that aren't free text may say. */
export const ENVIRONMENT_CHOICES = {
  platform: ['web', 'android', 'ios'],
  provider: ['real', 'fake'],
  fakeStart: ['new', 'canned'],
} as const;
