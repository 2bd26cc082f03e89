import { io } from 'socket.io-client';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { WS_URL } from '@/services/config/environment';

/** The app's one connection to the realtime gateway. */
export const socket = io(WS_URL, {
  autoConnect: false,
  // Asked for at every attempt, so that a reconnection carries the token of that moment. The attempt
  // begins with the answer: without one the connection would never start.
  auth: (send) => {
    getAccessToken().then(
      (token) => send({ token }),
      () => send({ token: null }),
    );
  },
});
