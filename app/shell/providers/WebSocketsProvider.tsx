import { type ReactNode, useEffect, useState } from 'react';

import { useTelematicsProfilesQuery } from '@/features/zavoz/queries';
import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { GatewayRooms } from '@/services/realtime/GatewayRooms';
import { socket } from '@/services/realtime/socket';
import { useConnectionReports } from '@/services/realtime/useConnectionReports';
import { WebSocketsContext } from '@/services/realtime/useWebSockets';

/**
 * Keeps the realtime connection open while the app is in the foreground and needs it: for the user's telematics units
 * or a held room.
 */
export function WebSocketsProvider({ children }: { children: ReactNode }) {
  const { data: profiles } = useTelematicsProfilesQuery();
  const hasUnits = !!profiles?.length;
  const [rooms] = useState(() => new GatewayRooms(socket));

  useConnectionReports(rooms.enterHeldRooms);
  useAppRestoredFromBackground(
    () => rooms.isConnectionNeeded() && socket.connect(),
    () => socket.disconnect(),
  );

  // Sign-out: disconnect, because the connection keeps the token, and so the user, with which it was opened.
  useEffect(() => userLeftListeners.add(() => socket.disconnect()), []);

  useEffect(() => {
    rooms.setNeededElsewhere(hasUnits);
    const isOpenedHere = rooms.isConnectionNeeded();
    // Activating a unit may have started to connect already, and the gateway drops a client that connects twice.
    if (isOpenedHere && !socket.active) socket.connect();
    return () => {
      if (isOpenedHere) socket.disconnect();
    };
  }, [hasUnits, rooms]);

  return <WebSocketsContext.Provider value={rooms}>{children}</WebSocketsContext.Provider>;
}
