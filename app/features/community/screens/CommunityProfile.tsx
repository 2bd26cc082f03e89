/*
 * Joins three sources into one page: the viewed member, the posts of that member, and the user's
 * own profile, which supplies a role and an id to the views below. The route id starts the member
 * and post queries side by side, and `QueryView` is given the posts as its main query and the
 * member as one it also needs. The flags of the member then choose the content: blocking replaces
 * the posts with a notice, and either blocking or `isFollowAlways` removes the follow row.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { useCommunityProfileByIdQuery } from '../memberQueries';
import { useChangeFollowing } from '../people/followActions';
import { FollowRow } from '../profile/FollowRow';
import { CommunityProfileContainer } from '../profile/header/CommunityProfileContainer';
import { CommunityProfileTopBar } from '../profile/header/CommunityProfileTopBar';
import { CommunityProfileView } from '../profile/posts/CommunityProfileView';
import { useProfilePosts } from '../profile/posts/useProfilePosts';
import { ProfileNotice } from '../profile/ProfileNotice';
import { useProfileOptions } from '../profile/useProfileOptions';
import { useMyCommunityProfileQuery } from '../profileQueries';
import { useAsMember } from '../useAsMember';
import { useNotFoundOnFailure } from '../useNotFoundOnFailure';

/** The profile as other members see it. */
export function CommunityProfile() {
  const texts = useLocale().translations.community.profile;
  const { id } = useRouteParams('CommunityProfile');
  const { isAuth } = useAuth();
  const { data: me } = useMyCommunityProfileQuery();
  const memberQuery = useCommunityProfileByIdQuery(id);
  // Undefined until the member query has data. Meanwhile the container gets an empty profile, and
  // the follow row is already visible, because both flags that would hide it are still falsy.
  const member = memberQuery.data;
  const { posts, refreshFeedStartDateTime } = useProfilePosts(id);

  useNotFoundOnFailure(memberQuery, texts.notFoundOrBlock);
  // Both queries are refetched together, so that the header and the posts don't come from
  // different visits to the screen.
  useRefetchOnScreenFocus(() => Promise.all([posts.refetch(), memberQuery.refetch()]));

  const openOptions = useProfileOptions(member);
  const changeFollowing = useChangeFollowing();
  // Without a sign-in this is false whatever the member record says, and it is also false while
  // the member is loading.
  const isFollowing = !!isAuth && !!member?.isFollow;
  // Sends the wanted state, not a toggle command: when `isFollowing` is false, `changeFollowing`
  // gets `true`. The `member` check makes a press before the profile has loaded do nothing.
  const handleSubscribeAction = useAsMember()(() => member && changeFollowing(member.id, !isFollowing));

  return (
    <CommunityProfileContainer
      testID="COMMUNITY_PROFILE"
      profile={member ?? {}}
      myRole={me?.role}
      renderTopBar={<CommunityProfileTopBar iconName={IconEnum.More} onPressIcon={openOptions} />}
    >
      {!member?.isFollowAlways && !member?.isBlocking && (
        <FollowRow isFollowing={isFollowing} onPress={handleSubscribeAction} />
      )}
      {member?.isBlocking ? (
        <ProfileNotice title={texts.isBlocking} />
      ) : (
        <QueryView
          query={posts}
          needs={[memberQuery]}
          loading={listStateLoader}
          empty={<ProfileNotice title={texts.publicationsEmpty} />}
        >
          {() => (
            <CommunityProfileView
              userProfile={member}
              myProfileId={me?.id}
              posts={posts}
              refresh={refreshFeedStartDateTime}
            />
          )}
        </QueryView>
      )}
    </CommunityProfileContainer>
  );
}
