import type { TelematicsProfile } from '@/api/telematics/unitRecords';
import { useAuth } from '@/services/auth/useAuth';

import { useTelematicsProfilesQuery } from '../queries';

const none: readonly TelematicsProfile[] = [];

/** Empty right after a sign-out. The array is stable: a refetch with equal data returns the same one. */
export function useUnits(): readonly TelematicsProfile[] {
  const { isAuth } = useAuth();
  const { data } = useTelematicsProfilesQuery();
  return (isAuth && data) || none;
}
