import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { useRefetchOnScreenFocus } from '@/ui/kit/listStates/useRefetchOnScreenFocus';

import {
  communityProfileFollowersQueryOptions,
  communityProfileFollowingsQueryOptions,
} from '../memberQueries';
import { useRemoveFollower, useUnfollow } from '../people/followActions';
import { PeopleList } from '../people/PeopleList';
import { PeopleListEnum } from '../PeopleListEnum';
import { OwnProfileContainer } from '../profile/header/OwnProfileContainer';
import { useMyCommunityProfileQuery } from '../profileQueries';

const { Followers, Following } = PeopleListEnum;

export function CommunityPeopleList() {
  const { common, community } = useLocale().translations;
  const type = useRouteParams('CommunityPeopleList')?.type;
  const [activeTab, setActiveTab] = useState(type === Following ? Following : Followers);

  const me = useMyCommunityProfileQuery();
  // The spread reads all fields of the result. TanStack Query re-renders only for fields that were read, and
  // `PeopleList` reads them only after the profile has loaded.
  const followers = { ...useQuery(communityProfileFollowersQueryOptions()) };
  const followings = { ...useQuery(communityProfileFollowingsQueryOptions()) };
  useRefetchOnScreenFocus(me.refetch);
  useRefetchOnScreenFocus(followers.refetch, activeTab !== Followers);
  useRefetchOnScreenFocus(followings.refetch, activeTab !== Following);

  const { handleRemoveFollower } = useRemoveFollower();
  const { handleRemoveFollowing } = useUnfollow();

  return (
    <OwnProfileContainer
      testID="COMMUNITY_PEOPLE_LIST"
      activeTab={activeTab}
      onPressToFollowers={() => setActiveTab(Followers)}
      onPressToFollowing={() => setActiveTab(Following)}
    >
      <PlainDivider />
      {activeTab === Followers && (
        <PeopleList
          query={followers}
          emptyText={community.profile.followersEmpty}
          removeText={common.delete}
          onRemove={handleRemoveFollower}
        />
      )}
      {activeTab === Following && (
        <PeopleList
          query={followings}
          emptyText={community.profile.followingsEmpty}
          removeText={community.profile.unfollow}
          isRemovable={({ isFollowAlways }) => !isFollowAlways}
          onRemove={handleRemoveFollowing}
        />
      )}
    </OwnProfileContainer>
  );
}
