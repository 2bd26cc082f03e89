import { StackActions } from '@react-navigation/native';
import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { navigationRef } from '@/navigation/navigationRef';
import { useWayBack } from '@/navigation/useWayBack';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { PostV3Api, RepostApi } from '@/services/backend/registry/community';
import { getServiceMessage } from '@/services/errors/extractErrorMessage';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { useSend } from '@/ui/kit/requests/useSend';

import { getCheckedIds, type PostDraft } from './postDraft';
import type { PostMediaItem } from './PostMediaItem';
import { useFirstPostNotice } from './useFirstPostNotice';
import { postOnce } from '../postOnce';
import { getPostByIdQueryKey, getUserPostsBaseQueryKey } from '../postQueries';
import { useMyCommunityProfileQuery } from '../profileQueries';

const joinIds = (files: readonly { id: string }[]) => files.map(({ id }) => id).join();

async function publish(
  client: QueryClient,
  post: CommunityPostResponse | undefined,
  draft: PostDraft,
  media: PostMediaItem[],
) {
  if (post?.parent) {
    // Unlike a post, a repost goes out with its tags as a record.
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
  if (post) {
    await PostV3Api.communityPostV3ControllerUpdate(post.id, body);
  } else {
    await postOnce(
      client,
      () => PostV3Api.communityPostV3ControllerCreate(body),
      (known) => known.text.trim() === draft.text.trim() && joinIds(known.media) === joinIds(media),
    );
    storage.general.set(GeneralStorageKeysEnum.NEED_TO_REFRESH_FEED, true);
  }
}

/** Sends a new post, or the changes of `post`, and leads to where the result is seen. */
export function usePublishPost(post: CommunityPostResponse | undefined) {
  const client = useQueryClient();
  const myId = useMyCommunityProfileQuery().data?.id;
  const { returnTo, whenOnTop } = useWayBack();
  const showError = useErrorModal();
  const showFirstPostNotice = useFirstPostNotice();

  // The screen under the composer showed the post as it was, so a fresh one takes the place of both.
  const openAnew = (id: string) => {
    navigationRef.dispatch(StackActions.pop(2));
    navigationRef.dispatch(StackActions.push('CommunityPostDetail', { id }));
  };

  return useSend((draft: PostDraft, media: PostMediaItem[]) => publish(client, post, draft, media), {
    refreshes: post ? [getPostByIdQueryKey(post.id)] : [],
    onSuccess: () => {
      if (myId) void client.invalidateQueries({ queryKey: getUserPostsBaseQueryKey(myId) });
      if (post) whenOnTop(() => openAnew(post.id));
      else returnTo('Community');
      showFirstPostNotice();
    },
    onFailure: (failure) => showError(getServiceMessage(failure)),
  });
}
