import { io } from 'socket.io-client';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { WS_URL } from '@/services/config/environment';

/** The app's one connection to the realtime gateway. */
export const socket = io(WS_URL, {
  autoConnect: false,
  // Asked for at every attempt, so that a reconnection carries the token of that moment.
  auth: (send) => {
    getAccessToken().then(
      (token) => send({ token }),
      // Without a token the gateway would take the user for a guest. The client tries again by itself.
      () => socket.io.engine.close(),
    );
  },
});
