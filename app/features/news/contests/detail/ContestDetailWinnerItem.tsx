/*
 * Shows one winner as a row with avatar and name that leads to a community profile. The user's own
 * profile is queried as well, because a tap opens a different screen when the winner is the user.
 */
import type { ContestWinnerResponse } from '@/api/users/contestRecords';
import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { navigationRef } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Avatar } from '@/ui/media/images/Avatar';

/** Opens the winner's community profile, if there is one. */
export function ContestDetailWinnerItem({ winner }: { winner: ContestWinnerResponse }) {
  // Runs only for signed-in users; guests have no profile of their own to compare with.
  const { data: myProfile, isLoading } = useMyCommunityProfileQuery({ enabled: !!useAuth().isAuth });
  const { comUserId, photo, lastName, firstName } = winner;

  // `useAppNavigation` does not work here, because the item is also rendered in a dialog outside the navigator.
  const openProfile = () => {
    // While the own profile loads, it is not yet known which of the two screens is right, so a tap
    // does nothing.
    if (isLoading || !comUserId) return;
    // `comUserId` is not empty here, so a missing own profile cannot match, and the general
    // profile screen opens.
    if (comUserId === myProfile?.id) navigationRef.navigate('CommunityMyProfile');
    else navigationRef.navigate('CommunityProfile', { id: comUserId });
  };

  return (
    <StyledTouchableOpacity
      disabled={!comUserId}
      style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}
      onPress={openProfile}
    >
      <Avatar file={photo} />
      <Typography fontWeight={600} style={sharedLayoutStyles.flexShrink}>
        {[lastName, firstName].filter(Boolean).join(' ')}
      </Typography>
    </StyledTouchableOpacity>
  );
}
