import { storage } from '@/services/storage/storage';

import { getSignInCount } from './accessTokenState';

const isSignedIn = () => !!storage.getRefreshToken();

/** Gives the test, for after a wait, of whether nobody has signed in or out meanwhile. A guest passes it too. */
export function watchVisitor(): () => boolean {
  const [signIns, wasSignedIn] = [getSignInCount(), isSignedIn()];
  return () => getSignInCount() === signIns && isSignedIn() === wasSignedIn;
}

/** Gives the test, for after a wait, of whether the user who is signed in now still is. */
export function watchSession(): () => boolean {
  const isSameVisitor = watchVisitor();
  return () => isSameVisitor() && isSignedIn();
}

/** Gives the test, for after a wait, of whether a user who is signed in now has left. Never true of a guest. */
export function watchDeparture(): () => boolean {
  const [wasSignedIn, isSameVisitor] = [isSignedIn(), watchVisitor()];
  return () => wasSignedIn && !isSameVisitor();
}
