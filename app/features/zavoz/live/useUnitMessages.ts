import { useEffect, useEffectEvent } from 'react';

import type { TelematicsEvent } from '@/api/telematics/historyRecords';
import type { TelematicsLocation, TelematicsProfile, TelematicsStatus } from '@/api/telematics/unitRecords';
import { socket } from '@/services/realtime/socket';

import { getTelematicsUnitTopic } from './topics';

export type TelematicsUnitMessage =
  | { type: 'status'; data: TelematicsStatus[] }
  | { type: 'location'; data: Omit<TelematicsLocation, 'speedKm'> & { speed?: number | null } }
  | { type: 'event'; data: Pick<TelematicsEvent, 'code' | 'alarm'> };

/** Subscribes to the units' WebSocket messages. Skips messages without data. */
export function useUnitMessages(
  units: readonly TelematicsProfile[],
  onMessage: (message: TelematicsUnitMessage, unit: TelematicsProfile) => void,
): void {
  const handleMessage = useEffectEvent(onMessage);

  useEffect(() => {
    const unsubscribers = units.map((unit) => {
      const topic = getTelematicsUnitTopic(unit.zavozUnitId);
      const listen = (message?: TelematicsUnitMessage | null) => {
        if (message?.data && typeof message.data === 'object') handleMessage(message, unit);
      };
      socket.on(topic, listen);
      return () => socket.off(topic, listen);
    });
    return () => unsubscribers.forEach((unsubscribe) => unsubscribe());
  }, [units]);
}
