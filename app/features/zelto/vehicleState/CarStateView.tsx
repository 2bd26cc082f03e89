import type { ReactNode } from 'react';

import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useActiveCar } from './useActiveCar';
import { useTelematicsStateQuery } from './useTelematicsStateQuery';
import { CarNotConnected } from '../lists/CarNotConnected';

/** Hides controls until the state of the active car is known, as they would show wrong values. */
export const CarStateView = ({ children }: { children: ReactNode }) => (
  <QueryView
    query={useTelematicsStateQuery(useActiveCar().vin)}
    loading={<Empty isLoading />}
    empty={<CarNotConnected />}
  >
    {() => children}
  </QueryView>
);
