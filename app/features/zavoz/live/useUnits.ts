import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { useAuth } from '@/services/auth/useAuth';

import { useTelematicsProfilesQuery } from '../queries';

const none: readonly TelematicsProfile[] = [];

/** The user's units, and none from the moment of a sign-out. A list that is read again equal keeps its identity. */
export function useUnits(): readonly TelematicsProfile[] {
  const { isAuth } = useAuth();
  const { data } = useTelematicsProfilesQuery();
  return (isAuth && data) || none;
}
