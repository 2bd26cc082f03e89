import type { ReactNode } from 'react';

import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useTelematicsStateQuery } from './useTelematicsStateQuery';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { CarNotConnected } from '../lists/CarNotConnected';

/** Hides controls until the state of the active car is known, as they would show wrong values. */
export const CarStateView = ({ children }: { children: ReactNode }) => (
  <QueryView
    query={useTelematicsStateQuery(useZeltoTelematicsInfo().activeVIN)}
    loading={<Empty isLoading />}
    empty={<CarNotConnected />}
  >
    {() => children}
  </QueryView>
);
