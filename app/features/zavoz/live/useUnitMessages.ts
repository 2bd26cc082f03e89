import { useEffect, useEffectEvent } from 'react';

import type { TelematicsEvent } from '@/api/telematics/historyRecords';
import type { TelematicsLocation, TelematicsProfile, TelematicsStatus } from '@/api/telematics/unitRecords';
import { socket } from '@/services/realtime/socket';

import { getTelematicsUnitTopic } from './topics';

export type TelematicsUnitMessage =
  | { type: 'status'; data: TelematicsStatus[] }
  | { type: 'location'; data: Omit<TelematicsLocation, 'speedKm'> & { speed?: number | null } }
  | { type: 'event'; data: Pick<TelematicsEvent, 'code' | 'alarm'> };

/** Hears what the units push, beside whoever else listens to them. Messages without data are dropped. */
export function useUnitMessages(
  units: readonly TelematicsProfile[],
  onMessage: (message: TelematicsUnitMessage, unit: TelematicsProfile) => void,
): void {
  const handleMessage = useEffectEvent(onMessage);

  useEffect(() => {
    const endings = units.map((unit) => {
      const topic = getTelematicsUnitTopic(unit.zavozUnitId);
      const listen = (message?: TelematicsUnitMessage | null) => {
        if (message?.data && typeof message.data === 'object') handleMessage(message, unit);
      };
      socket.on(topic, listen);
      return () => socket.off(topic, listen);
    });
    return () => endings.forEach((end) => end());
  }, [units]);
}
