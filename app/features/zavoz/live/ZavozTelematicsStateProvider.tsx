import { useQueries, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { useResetAfterAbsence } from '@/navigation/useResetAfterAbsence';
import { aLogger } from '@/services/logger/aLogger';
import { cacheReport } from '@/services/query/cacheReport';
import { dropDataOnError } from '@/services/query/dropDataOnError';
import { socket } from '@/services/realtime/socket';

import { getChangedEventsKeys, getTelematicsEventsQueryKey } from '../events/queries';
import {
  getTelematicsLocationQueryKey,
  getTelematicsStateOptions,
  getTelematicsStateQueryKey,
} from '../queries';
import { createStateRecorder } from './createStateRecorder';
import { LiveStates } from './LiveStates';
import { useUnitMessages } from './useUnitMessages';
import { useUnits } from './useUnits';
import { ZavozTelematicsStateContext } from './useZavozTelematicsState';

/** Fetches the state of the user's units and updates state and location from WebSocket messages. */
export function ZavozTelematicsStateProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const units = useUnits();
  const [recordStates] = useState(createStateRecorder);
  const reads = useQueries({ queries: units.map(({ id }) => getTelematicsStateOptions(id)) }).map((read) =>
    dropDataOnError(read),
  );
  const states = recordStates(new Map(units.map(({ id }, index) => [id, reads[index]?.data])));
  const [live] = useState(() => new LiveStates());
  useLayoutEffect(() => live.set(states), [live, states]);

  useUnitMessages(units, ({ type, data }, { id }) => {
    if (type === 'status' && Array.isArray(data)) {
      cacheReport(client, getTelematicsStateQueryKey(id), data.filter(Boolean));
      aLogger.debug('WS: status change');
    }
    if (type === 'location') {
      cacheReport(client, getTelematicsLocationQueryKey(id), { ...data, speedKm: data.speed });
      aLogger.debug('WS: location change', data);
    }
  });

  useResetAfterAbsence(units.map(({ id }) => getTelematicsStateQueryKey(id)));
  // WebSocket messages are lost while the app is in the background or disconnected, also alarms.
  const refetchAll = () =>
    units
      .flatMap(({ id }) => [
        getTelematicsStateQueryKey(id),
        getTelematicsLocationQueryKey(id),
        getTelematicsEventsQueryKey(id, false),
        ...getChangedEventsKeys(id),
      ])
      .forEach((queryKey) => void client.invalidateQueries({ queryKey }));
  useAppRestoredFromBackground(refetchAll, undefined, { enableLogging: true });
  const onReconnected = useEffectEvent(refetchAll);
  useEffect(() => {
    const listen = () => onReconnected();
    socket.io.on('reconnect', listen);
    return () => void socket.io.off('reconnect', listen);
  }, []);

  return <ZavozTelematicsStateContext.Provider value={live}>{children}</ZavozTelematicsStateContext.Provider>;
}
