import { CommunityProfileResponseRoleEnum } from '@/api/community/enumerations';
import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { useAuth } from '@/services/auth/useAuth';
import { whileOnline } from '@/services/query/whileOnline';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';

import { useGetUserReferralCodeQuery, useProfileQuery } from '../queries';
import { ProfileEntries } from '../tab/ProfileEntries';
import { ProfileHead } from '../tab/ProfileHead';
import { UserProfileTopBar } from '../UserProfileTopBar';

const { contentAboveTabBar, paddingHorizontal } = sharedLayoutStyles;

/** Data that cannot be loaded is omitted without an error message. */
export function UserProfile() {
  // Guests can see this tab: it stays mounted after a sign-out, and links open it.
  const enabled = !!useAuth().isAuth;
  const profile = useProfileQuery({ enabled });
  const member = useMyCommunityProfileQuery({ enabled });
  const referral = useGetUserReferralCodeQuery({ enabled });

  const refresh = async () => {
    for (const { refetch } of enabled ? [profile, member, referral] : []) await whileOnline(refetch());
  };

  return (
    <FullScreenBackLayout
      useScrollView
      isBackgroundStaticImage
      testID="PROFILE_SCREEN"
      renderTopBar={
        <UserProfileTopBar isAvatar={false} storiesPosition={StoriesResponsePositionEnum.ProfileHeader} />
      }
      refreshControl={<CustomRefreshControl onRefresh={refresh} />}
      contentContainerStyle={[paddingHorizontal, contentAboveTabBar]}
    >
      <ProfileHead
        photo={profile.data?.photo}
        isZez={member.data?.role === CommunityProfileResponseRoleEnum.Zez}
      />
      <ProfileEntries referralCode={referral.data?.code} isReferralLoading={referral.isLoading} />
    </FullScreenBackLayout>
  );
}
