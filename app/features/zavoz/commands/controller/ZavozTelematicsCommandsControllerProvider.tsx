import { useQueries, useQueryClient } from '@tanstack/react-query';
import { type PropsWithChildren, useEffect, useState } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { useAuth } from '@/services/auth/useAuth';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useUnits } from '../../live/useUnits';
import { getTelematicsExecutingCommandsQueryOptions } from '../queries';
import { CommandFollower } from './CommandFollower';
import { useFreshPositions } from './useFreshPositions';
import { CommandsControllerContext } from './useZavozTelematicsCommandsController';

/** Mounted for the whole session, so that commands are followed after the user has left the remote control. */
export function ZavozTelematicsCommandsControllerProvider({ children }: PropsWithChildren) {
  const client = useQueryClient();
  const dispatch = useToastsDispatch();
  const { primary400 } = useAppTheme();
  const { isAuth } = useAuth();
  const units = useUnits();
  const [follower] = useState(() => new CommandFollower(client, dispatch));
  const reads = useQueries({
    queries: units.map(({ id }) => getTelematicsExecutingCommandsQueryOptions(id)),
  });

  useEffect(() => follower.setSpinnerColor(primary400), [follower, primary400]);

  useEffect(() => {
    units.forEach(({ id }, index) => {
      if (reads[index]?.isFetched) follower.adopt(id, reads[index].data);
    });
  }, [follower, units, reads]);

  useFreshPositions(units);

  useEffect(() => (isAuth ? () => follower.stopAll() : undefined), [follower, isAuth]);
  // `isAuth` stays true when another user signs in without a sign-out.
  useEffect(() => userLeftListeners.add(() => follower.stopAll()), [follower]);

  return <CommandsControllerContext.Provider value={follower}>{children}</CommandsControllerContext.Provider>;
}
