import { Capacitor } from '@capacitor/core';
import { environment } from '../environment/environment';
import { ENVIRONMENT_DEFAULTS } from '../environment/environment.defaults';

/** A phone's build has its Firebase project built in; a browser's has one only with a key of its own. */
export function hasFirebaseProject(): boolean {
  if (Capacitor.isNativePlatform()) return true;
  return (
    environment.provider === 'real' && environment.firebase.apiKey !== ENVIRONMENT_DEFAULTS.firebase.apiKey
  );
}

/** To be called before Firebase's plugins are asked for anything in a browser; an app already made is reused. */
export async function startFirebaseApp(): Promise<void> {
  if (Capacitor.isNativePlatform()) return;
  const { initializeApp } = await import('firebase/app');
  initializeApp(environment.firebase);
}
