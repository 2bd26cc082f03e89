import { io } from 'socket.io-client';

import { getAccessToken } from '@/services/auth/tokens/accessTokens';
import { WS_URL } from '@/services/config/environment';

/** The app uses only this connection to the realtime gateway. */
export const socket = io(WS_URL, {
  autoConnect: false,
  // A function, so that every reconnect sends the current access token.
  auth: (send) => {
    getAccessToken().then(
      (token) => send({ token }),
      // Without a token the gateway would treat the user as a guest. Socket.IO tries again by itself.
      () => socket.io.engine.close(),
    );
  },
});
