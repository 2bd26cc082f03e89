/*
 * Chooses between the children and the offline explanation from two inputs, the network state and
 * the availability flag in context, and hands the explanation the setter that clears the way back.
 */
import type { PropsWithChildren, ReactNode } from 'react';

import { useNetworkState } from '@/services/utils/useNetworkState';

import { useIsServiceAvailable, useZavozTelematicsOfflineMode } from './serviceAvailability';
import { ZavozTelematicsOfflineMode } from './ZavozTelematicsOfflineMode';

/** Replaces its children with an explanation while the network or the service is unavailable. */
export function ZavozTelematicsOfflineModeProvider({
  unitId,
  children,
}: PropsWithChildren<{ unitId: string }>): ReactNode {
  const { isConnected } = useNetworkState();
  const isServiceAvailable = useIsServiceAvailable();
  const setIsServiceAvailable = useZavozTelematicsOfflineMode();

  // A connection state that is still unknown does not hide the children by itself.
  if (isConnected !== false && isServiceAvailable) return children;
  return (
    <ZavozTelematicsOfflineMode
      isNetworkConnectionLost={isConnected !== true}
      unitId={unitId}
      setIsServiceAvailable={setIsServiceAvailable}
    />
  );
}
