/*
 * Picks the option keys for a profile; guests can only share.
 */
import type { CommunityUserResponse } from '@/api/community/userRecords';

import type { OptionKey } from '../options/OptionsModal';

type Relation = Pick<CommunityUserResponse, 'isFollow' | 'isFollowAlways' | 'isBlocked'>;

export function chooseProfileOptions(
  isSignedIn: boolean,
  { isFollow, isFollowAlways, isBlocked }: Relation = {},
): OptionKey[] {
  if (!isSignedIn) return ['share'];
  // Unfollowing is offered only to a follower whose follow is not permanent: isFollowAlways
  // removes it.
  const unfollow: OptionKey[] = isFollow && !isFollowAlways ? ['trash'] : [];
  return ['share', ...unfollow, 'warning', isBlocked ? 'unlock' : 'cross'];
}
