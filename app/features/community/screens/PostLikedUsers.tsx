/*
 * Lists the users who liked the post named in the route, page by page. `usePagedList` turns the
 * query into one object that serves twice: its `listProps` feed the list, and the object itself
 * tells `QueryView` whether to show the loader or the empty notice.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { RecyclingList } from '@/ui/kit/lists/RecyclingList';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { IconEnum } from '@/ui/theme/icons';

import { PostLikedUsersItem } from '../people/PostLikedUsersItem';
import { usePostLikeUsersQuery } from '../postQueries';

export function PostLikedUsers() {
  const { common, community } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  // `listProps` is spread first in the list below, so props written after it win over any of the
  // same name. The threshold of 1 asks for the next page one visible list length before the end:
  // with a list 700 high, when 700 remain.
  const likers = usePagedList(usePostLikeUsersQuery(useRouteParams('PostLikedUsers').id));

  return (
    <FullScreenBackLayout isBackgroundStaticImage title={community.feedLikedUsers.title} testID="POST_LIKERS">
      <RecyclingList
        {...likers.listProps}
        onEndReachedThreshold={1}
        renderItem={({ item }) => <PostLikedUsersItem {...item} />}
        contentContainerStyle={paddingBottomLayoutTopHorizontal}
        ListEmptyComponent={
          <QueryView
            query={likers}
            loading={listStateLoader}
            empty={<ListStateEmpty icon={IconEnum.Sadface} title={common.nothingFound} />}
          />
        }
      />
    </FullScreenBackLayout>
  );
}
