/*
 * Shows a single post, found by the id in the route, on a scrollable page. One query drives the
 * whole screen: pulling down refetches it, `QueryView` chooses between the loader, the empty
 * notice and the post, and `useNotFoundOnFailure` is given the same query to handle its failures.
 * A post whose status is `Canceled` is covered by a translucent notice, whose button opens
 * `CreatePost` with the id of this post.
 */
import { StyleSheet, View } from 'react-native';

import { CommunityPostResponseStatusEnum } from '@/api/community/enumerations';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { whileOnline } from '@/services/query/whileOnline';
import { getHexOpacity } from '@/services/utils/colors';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';

import { CommunityFeedVideoProvider } from '../activeVideo/CommunityFeedVideoProvider';
import { FeedPost } from '../post/FeedPost';
import { useOpenHashtag } from '../post/useOpenHashtag';
import { usePostByIdQuery } from '../postQueries';
import { useNotFoundOnFailure } from '../useNotFoundOnFailure';

export function CommunityPostDetail() {
  const { publicationsEmpty } = useLocale().translations.community.profile;
  const { paddingBottom } = useSafeAreaStyles();
  const query = usePostByIdQuery(useRouteParams('CommunityPostDetail').id);
  useNotFoundOnFailure(query);
  const openHashtag = useOpenHashtag();

  return (
    <CommunityFeedVideoProvider>
      <FullScreenBackLayout
        useScrollView
        isBackgroundStaticImage
        testID="POST_DETAIL"
        contentContainerStyle={paddingBottom}
        refreshControl={<CustomRefreshControl onRefresh={() => whileOnline(query.refetch())} />}
      >
        <QueryView
          query={query}
          loading={listStateLoader}
          empty={<ListStateEmpty icon={IconEnum.Sadface} title={publicationsEmpty} />}
        >
          {(post) => {
            // Only `Canceled` counts as a rejection. For other statuses the style expression gives
            // `false`, which React Native ignores, so the wrapper keeps the natural height of the
            // post.
            const isRejected = post.status === CommunityPostResponseStatusEnum.Canceled;
            return (
              <View style={isRejected && styles.roomForRejection}>
                <FeedPost isDetail post={post} onHashtagPress={openHashtag} />
                {isRejected && <Rejection postId={post.id} />}
              </View>
            );
          }}
        </QueryView>
      </FullScreenBackLayout>
    </CommunityFeedVideoProvider>
  );
}

/**
 * Fills the wrapper around the post by absolute position, so it adds no height of its own and
 * depends on the `minHeight` of that wrapper. It must be rendered after `FeedPost`: siblings are
 * drawn in order, and the later one lies on top.
 */
function Rejection({ postId }: { postId: string }) {
  const { community } = useLocale().translations;
  const navigation = useAppNavigation();
  return (
    <View style={styles.rejection}>
      <Typography icon={IconEnum.Warning} size={120} colorVariant="white" style={styles.sign} />
      <Typography size={32} colorVariant="white" textAlign="center">
        {community.cancelled}
      </Typography>
      <ButtonWithText
        text={community.profile.edit}
        style={styles.edit}
        onPress={() => navigation.navigate('CreatePost', { postId })}
      />
    </View>
  );
}

/**
 * The sizes depend on each other. With the sign counted at its size of 120, its margins of 150 and
 * 40 bring the notice to 310, which leaves 170 of the 480 for the text, the gap of 32 and the
 * button. Larger margins, or a text that wraps to more lines, need a larger `minHeight`.
 */
const styles = StyleSheet.create({
  // A short post is lower than the notice that covers it.
  roomForRejection: { minHeight: 480 },
  rejection: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    borderRadius: 16,
    backgroundColor: getHexOpacity(COLORS.secondary700, 60),
  },
  sign: { marginTop: 150, marginBottom: 40 },
  edit: { width: layoutWidth, marginTop: 32 },
});
