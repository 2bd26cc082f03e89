import { useQueries, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useState } from 'react';

import { useAppRestoredFromBackground } from '@/navigation/useAppRestoredFromBackground';
import { aLogger } from '@/services/logger/aLogger';

import { getTelematicsEventsQueryKey } from '../events/queries';
import {
  getTelematicsLocationQueryKey,
  getTelematicsStateOptions,
  getTelematicsStateQueryKey,
} from '../queries';
import { createStateRecorder } from './createStateRecorder';
import { useUnitMessages } from './useUnitMessages';
import { useUnits } from './useUnits';
import { ZavozTelematicsStateContext } from './useZavozTelematicsState';

/** Keeps the state and the location of the user's units current, for all screens at once. */
export function ZavozTelematicsStateProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const units = useUnits();
  const [recordStates] = useState(createStateRecorder);
  const reads = useQueries({ queries: units.map(({ id }) => getTelematicsStateOptions(id)) });
  const states = recordStates(new Map(units.map(({ id }, index) => [id, reads[index]?.data])));

  useUnitMessages(units, ({ type, data }, { id }) => {
    if (type === 'status' && Array.isArray(data)) {
      client.setQueryData(getTelematicsStateQueryKey(id), data.filter(Boolean));
      aLogger.debug('WS: status change');
    }
    if (type === 'location') {
      client.setQueryData(getTelematicsLocationQueryKey(id), { ...data, speedKm: data.speed });
      aLogger.debug('WS: location change', data);
    }
  });

  // The gateway is closed while the app is in the background.
  const catchUp = () =>
    units
      .flatMap(({ id }) => [
        getTelematicsStateQueryKey(id),
        getTelematicsLocationQueryKey(id),
        getTelematicsEventsQueryKey(id, false),
      ])
      .forEach((queryKey) => void client.invalidateQueries({ queryKey }));
  useAppRestoredFromBackground(catchUp, undefined, { enableLogging: true });

  return (
    <ZavozTelematicsStateContext.Provider value={states}>{children}</ZavozTelematicsStateContext.Provider>
  );
}
