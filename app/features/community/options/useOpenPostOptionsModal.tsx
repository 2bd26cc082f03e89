import { useQueryClient } from '@tanstack/react-query';

import type { CommunityPostResponse } from '@/api/community/postRecords';
import { navigateTo } from '@/navigation/navigationRef';
import { ShareCampaignsEnum, ShareLinks } from '@/navigation/shareLinks';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useShareLink } from '@/navigation/useShareLink';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { PostV3Api } from '@/services/backend/registry/community';
import { getStatus } from '@/services/errors/apiErrorBody';
import { refreshQueries } from '@/services/query/refreshQueries';
import { lookUp } from '@/services/utils/lookUp';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';
import { useSend } from '@/ui/kit/requests/useSend';

import { useChangeFollowing } from '../people/followActions';
import { getPostByIdQueryKey } from '../postQueries';
import { useOpenComplainPostModal } from '../reports/useOpenComplainPostModal';
import { getAllPostsQueryKeys } from '../searchQueries';
import { choosePostOptions } from './choosePostOptions';
import { OptionsModal } from './OptionsModal';

async function deletePost(postId: string) {
  void trackAnalyticsEvent(AnalyticsCommunityEnum.RemovePost);
  try {
    await PostV3Api.communityPostV3ControllerDelete(postId);
  } catch (failure) {
    // 404 counts as success: the post was deleted from another device, or by a request without a response.
    if (getStatus(failure) !== 404) throw failure;
  }
}

export function useOpenPostOptionsModal(post: CommunityPostResponse, myProfileId?: string, isDetail = false) {
  const client = useQueryClient();
  const { isAuth } = useAuth();
  const { showActionModal } = useActionCallback();
  const { close } = useSafeNavigation();
  const changeFollowing = useChangeFollowing();
  const shareLink = useShareLink();
  const complain = useOpenComplainPostModal(post.id);
  const { id, isAdvertising, isAttached, user } = post;

  const deletion = useSend(deletePost, {
    onSuccess: () => {
      // Close before the refresh: the detail screen would get a 404 and show "NotFound".
      if (isDetail) close();
      void refreshQueries(client, getAllPostsQueryKeys());
    },
  });

  const share = () => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.SharePost);
    shareLink({
      campaign: ShareCampaignsEnum.Posts,
      template: ShareLinks.Posts,
      additionalParams: { deep_link_sub1: id },
    });
  };

  return async () => {
    const options = choosePostOptions(post, { isAuth, id: myProfileId });
    // PostPined reads the pins from the query cache. `updatedAt: 0` marks the entry as stale, so it is still fetched.
    if (options.canPin)
      client.setQueryData(getPostByIdQueryKey(id), (cached) => cached ?? post, { updatedAt: 0 });
    const { type } = await showActionModal({
      render: ({ handleModalHide }) => (
        <OptionsModal
          {...options}
          role={user.role}
          postId={id}
          isAttached={isAttached}
          isAdvertising={isAdvertising}
          onClose={handleModalHide}
        />
      ),
    });
    const actions = {
      edit: () => navigateTo('CreatePost', { postId: id }),
      warning: () => complain(),
      share,
      trash: () => void (options.isMyPost ? deletion.send(id) : changeFollowing(user.id, false)),
    };
    const picked = lookUp(actions, type);
    if (picked) whenIdle(picked);
  };
}
