/*
 * Chooses the profile screen by comparing ids.
 */
import { useAppNavigation } from '@/navigation/useAppNavigation';

import { useMyCommunityProfileQuery } from '../profileQueries';

/** Opens "CommunityMyProfile" if the member is the user. */
export function useOpenMember() {
  const navigation = useAppNavigation();
  // Undefined until the profile has loaded; one's own id then opens "CommunityProfile" too.
  const myId = useMyCommunityProfileQuery().data?.id;
  return (id: string) =>
    id === myId ? navigation.push('CommunityMyProfile') : navigation.push('CommunityProfile', { id });
}
