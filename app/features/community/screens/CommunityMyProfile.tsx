import { CommunityProfileResponseStatusEnum } from '@/api/community/enumerations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { PeopleListEnum } from '../PeopleListEnum';
import { getStatusText } from '../profile/getStatusText';
import { OwnProfileContainer } from '../profile/header/OwnProfileContainer';
import { CommunityProfileView } from '../profile/posts/CommunityProfileView';
import { useProfilePosts } from '../profile/posts/useProfilePosts';
import { ProfileNotice } from '../profile/ProfileNotice';
import { useMyCommunityProfileQuery } from '../profileQueries';

export function CommunityMyProfile() {
  const texts = useLocale().translations.community.profile;
  const navigation = useAppNavigation();
  const { data: me, refetch } = useMyCommunityProfileQuery();
  const { posts, refreshFeedStartDateTime } = useProfilePosts(me?.id);

  useRefetchOnScreenFocus(() => Promise.all([refetch(), me && posts.refetch()]));

  const statusText = getStatusText(me?.status);
  const opensList = (type: PeopleListEnum) =>
    me?.status === CommunityProfileResponseStatusEnum.Active
      ? () => navigation.navigate('CommunityPeopleList', { type })
      : undefined;

  return (
    <OwnProfileContainer
      testID="COMMUNITY_MY_PROFILE"
      onPressToFollowers={opensList(PeopleListEnum.Followers)}
      onPressToFollowing={opensList(PeopleListEnum.Following)}
    >
      {statusText ? (
        <ProfileNotice title={statusText} hasGlyph={false} />
      ) : (
        <QueryView
          query={posts}
          loading={listStateLoader}
          empty={<ProfileNotice title={texts.publicationsEmpty} />}
        >
          {() => (
            <CommunityProfileView
              userProfile={me}
              myProfileId={me?.id}
              posts={posts}
              refresh={refreshFeedStartDateTime}
            />
          )}
        </QueryView>
      )}
    </OwnProfileContainer>
  );
}
