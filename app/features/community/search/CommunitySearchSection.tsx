/*
 * Renders one tab of the search, either posts or members, in a single list. Two queries can supply
 * it: the paged search and the user's followings. `showsFollowings` picks one of them, and the
 * choice sets both the data and the query whose loading, failure or empty state is displayed.
 * Items of both kinds share the `Found` type and are told apart by the presence of `name`.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet } from 'react-native';

import {
  CommunityControllerFindFilterTypeEnum,
  CommunityUserResponseRoleEnum,
} from '@/api/community/enumerations';
import type { PaginateCommunityFindResponseDataInner as Found } from '@/api/community/postRecords';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';

import { FeedList } from '../activeVideo/FeedList';
import { communityProfileFollowingsQueryOptions } from '../memberQueries';
import { PostLikedUsersItem } from '../people/PostLikedUsersItem';
import { FeedPost, getPostLayout } from '../post/FeedPost';
import { useCommunitySearch } from '../searchQueries';

/**
 * Only members have a `name`. Posts are divided further by layout, so that the list can reuse a
 * cell for an item of similar structure.
 */
const getItemType = (found: Found) => ('name' in found ? 'member' : getPostLayout(found));

/**
 * Needs nothing from the component, so it stays the same function on each render. The check for
 * `name` must agree with `getItemType`, or a cell would be reused for the other kind of item. A
 * member without a role is shown as `User`.
 */
function renderFound({ item }: { item: Found }) {
  if (!('name' in item)) return <FeedPost post={item} />;
  const { id, name, photo, role } = item;
  return (
    <PostLikedUsersItem
      userId={id}
      name={name}
      photo={photo}
      role={role ?? CommunityUserResponseRoleEnum.User}
    />
  );
}

interface CommunitySearchSectionProps {
  search?: string;
  tab: CommunityControllerFindFilterTypeEnum;
}

/** Search results. Without a text, the members tab lists those whom the user follows. */
export function CommunitySearchSection({ search = '', tab }: CommunitySearchSectionProps) {
  const { common } = useLocale().translations;
  const { paddingBottom, paddingBottomHorizontal } = useSafeAreaStyles();
  const { isAuth } = useAuth();
  const isMembers = tab === CommunityControllerFindFilterTypeEnum.User;
  // For a signed-in user, an empty text on the members tab gives the followings, and typing "an"
  // switches to the search results. A signed-out user gets the search results in both cases.
  const showsFollowings = isMembers && !search && !!isAuth;

  const results = usePagedList(useCommunitySearch(search, tab));
  const followings = useQuery({
    ...communityProfileFollowingsQueryOptions(),
    // Takes the array out of the response and types it as `Found[]`, so both sources fit the same
    // list.
    select: ({ data }): Found[] => data,
    enabled: showsFollowings,
  });
  // While a text is entered, the followings query is disabled but keeps what it has loaded, so
  // clearing the text can show that list again at once.
  const shown = showsFollowings ? followings : results;

  return (
    <FeedList
      // Remount for a new text: the list starts at the top, and `onEndReached` can fire again.
      key={search}
      testID={`SEARCH_RESULTS.${tab.toUpperCase()}`}
      data={shown.data}
      getItemType={getItemType}
      renderItem={renderFound}
      keyboardDismissMode="on-drag"
      contentContainerStyle={isMembers ? paddingBottomHorizontal : paddingBottom}
      ListEmptyComponent={
        <QueryView
          query={shown}
          loading={<Empty isLoading containerStyle={styles.notice} />}
          empty={
            <Empty
              text={common.noResultFound}
              textColorVariant="SecondaryText"
              containerStyle={styles.notice}
            />
          }
          failureStyle={styles.notice}
        />
      }
      ListFooterComponent={results.listProps.ListFooterComponent}
      onEndReachedThreshold={1}
      onEndReached={results.loadMore}
    />
  );
}

/**
 * Gives the loader, the empty text and the failure the same minimum height, so the area doesn't
 * collapse when one replaces another.
 */
const styles = StyleSheet.create({ notice: { minHeight: 320 } });
