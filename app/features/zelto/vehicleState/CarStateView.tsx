import type { ReactNode } from 'react';

import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { useActiveCar } from './useActiveCar';
import { useTelematicsStateQuery } from './useTelematicsStateQuery';
import { CarNotConnected } from '../lists/CarNotConnected';

/**
 * Renders its children only when the state of the active car is known: the controls would show wrong values without
 * it.
 */
export const CarStateView = ({ children }: { children: ReactNode }) => (
  <QueryView
    query={useTelematicsStateQuery(useActiveCar().vin)}
    loading={<Empty isLoading />}
    empty={<CarNotConnected />}
  >
    {() => children}
  </QueryView>
);
