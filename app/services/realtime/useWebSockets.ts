import { createContext, useContext } from 'react';

import type { GatewayRooms } from './GatewayRooms';

export type WebSocketsContextValue = Pick<GatewayRooms, 'enterRoom' | 'leaveRoom' | 'postToRoom'>;

export const WebSocketsContext = createContext<WebSocketsContextValue | null>(null);

export function useWebSockets(): WebSocketsContextValue {
  const value = useContext(WebSocketsContext);
  if (!value) throw new Error('useWebSockets must be used within a WebSocketsProvider');
  return value;
}
