import { StackActions } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { navigationRef } from '@/navigation/navigationRef';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api, RepostApi } from '@/services/backend/registry/community';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';

import { getCheckedIds, type PostDraft } from './postDraft';
import type { PostMediaItem } from './PostMediaItem';
import { publishOnce } from './publishOnce';
import { useFirstPostNotice } from './useFirstPostNotice';
import { getPostByIdQueryKey, getUserPostsBaseQueryKey } from '../postQueries';
import { useMyCommunityProfileQuery } from '../profileQueries';

async function publish(
  client: QueryClient,
  post: CommunityPostResponse | undefined,
  draft: PostDraft,
  media: PostMediaItem[],
) {
  if (post?.parent) {
    // The repost endpoint expects `tagIds` as a record, the post endpoint as an array.
    void trackAnalyticsEvent(AnalyticsCommunityEnum.EditRepost, { ...draft });
    await RepostApi.communityRepostControllerUpdateRepost(post.id, draft);
    return;
  }

  const values = { ...draft, tagIds: getCheckedIds(draft.tagIds) };
  const body = { ...values, imageIds: media.map(({ id }) => id) };
  void trackAnalyticsEvent(
    post ? AnalyticsCommunityEnum.EditPost : AnalyticsCommunityEnum.CreatePost,
    values,
  );
  if (post) await PostV3Api.communityPostV3ControllerUpdate(post.id, body);
  else await publishOnce(client, () => PostV3Api.communityPostV3ControllerCreate(body));
}

export function usePublishPost(post: CommunityPostResponse | undefined) {
  const client = useQueryClient();
  const myId = useMyCommunityProfileQuery().data?.id;
  const { returnTo, whenFocused } = useSafeNavigation();
  const showError = useErrorModal();
  const showFirstPostNotice = useFirstPostNotice();

  // Replaces the composer and the outdated post screen below it.
  const openFreshCopy = (id: string) => {
    navigationRef.dispatch(StackActions.pop(2));
    navigationRef.dispatch(StackActions.push('CommunityPostDetail', { id }));
  };

  return useSend((draft: PostDraft, media: PostMediaItem[]) => publish(client, post, draft, media), {
    once: { getKey: ({ text }) => `post ${text}` },
    refreshes: post ? [getPostByIdQueryKey(post.id)] : [],
    onSuccess: () => {
      if (myId) void client.invalidateQueries({ queryKey: getUserPostsBaseQueryKey(myId) });
      if (post) whenFocused(() => openFreshCopy(post.id));
      else returnTo('Community');
      showFirstPostNotice();
    },
    onFailure: (failure) => showError(getServiceMessage(failure)),
  });
}
