import { Capacitor } from '@capacitor/core';
import { initializeApp } from 'firebase/app';
import {
  Auth,
  browserLocalPersistence,
  browserSessionPersistence,
  connectAuthEmulator,
  indexedDBLocalPersistence,
  initializeAuth,
} from 'firebase/auth';
import { environment } from '../environment/environment';

// Everything of Firebase's that the identity provider needs, so that one late import() brings it all.
export {
  createUserWithEmailAndPassword,
  deleteUser,
  signInWithEmailAndPassword,
  signOut,
} from 'firebase/auth';

/** Firebase's client, once it knows whether somebody is signed in. */
export async function startFirebaseAuth(): Promise<Auth> {
  const auth = initializeAuth(initializeApp(environment.firebase), {
    // A phone's web view can lose its local storage when space gets short, and its session at every start.
    persistence: Capacitor.isNativePlatform()
      ? indexedDBLocalPersistence
      : [indexedDBLocalPersistence, browserLocalPersistence, browserSessionPersistence],
  });
  if (environment.identityURL) {
    connectAuthEmulator(auth, environment.identityURL, { disableWarnings: true });
  }
  await auth.authStateReady();
  return auth;
}
