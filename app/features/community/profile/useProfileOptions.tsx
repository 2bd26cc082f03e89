/*
 * Builds a function that opens the options menu for a member and carries out the choice.
 * chooseProfileOptions picks the entries, the modal resolves with the type of the chosen one, and
 * that type selects an action from a map. Blocking and unblocking share one sender, while
 * unfollowing and complaining are left to their own hooks.
 */
import type { CommunityUserResponse } from '@/api/community/userRecords';
import { ShareCampaignsEnum, ShareLinks } from '@/navigation/shareLinks';
import { useShareLink } from '@/navigation/useShareLink';
import { AnalyticsCommunityEnum } from '@/services/analytics/analyticsEvents';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useAuth } from '@/services/auth/useAuth';
import { lookUp } from '@/services/utils/lookUp';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';
import { useSend } from '@/ui/kit/requests/useSend';

import {
  useCommunityProfileAddToBlackListMutation,
  useCommunityProfileRemoveFromBlackListMutation,
} from '../memberQueries';
import { chooseProfileOptions } from './chooseProfileOptions';
import { OptionsModal } from '../options/OptionsModal';
import { useUnfollow } from '../people/followActions';
import { getUseFindCommunityUserQueryKey } from '../profileQueries';
import { useComplainAboutMember } from '../reports/useComplainAboutMember';

/**
 * Without a member the menu still opens, but a choice has no effect.
 */
export function useProfileOptions(member?: CommunityUserResponse): () => Promise<void> {
  // Any value other than true, such as undefined, counts as signed out.
  const isSignedIn = useAuth().isAuth === true;
  const { showActionModal } = useActionCallback();
  const { handleRemoveFollowing } = useUnfollow();
  const shareLink = useShareLink();
  const handleComplain = useComplainAboutMember();
  const { mutateAsync: block } = useCommunityProfileAddToBlackListMutation();
  const { mutateAsync: unblock } = useCommunityProfileRemoveFromBlackListMutation();

  // Takes the id and the wanted state, so one sender serves both directions. The refreshes option
  // names this member's query, whose data a block or unblock makes outdated.
  const { send: setBlocked } = useSend(
    (id: string, isBlocked: boolean) => {
      // Tracked before the request starts, so it counts attempts and not successes.
      void trackAnalyticsEvent(
        isBlocked ? AnalyticsCommunityEnum.BlockUser : AnalyticsCommunityEnum.UnblockUser,
      );
      return isBlocked ? block(id) : unblock(id);
    },
    { refreshes: member && [getUseFindCommunityUserQueryKey(member.id)] },
  );

  const share = ({ id, name }: CommunityUserResponse) => {
    void trackAnalyticsEvent(AnalyticsCommunityEnum.ShareUser);
    shareLink({
      template: ShareLinks.Users,
      campaign: ShareCampaignsEnum.Users,
      additionalParams: { deep_link_sub1: id },
      // Russian in both languages.
      title: `Сообщество ARVEL: профиль пользователя ${name}`,
    });
  };

  // Uses the member and the sign-in state of the render that created it, so callers should take
  // the function from the latest render.
  return async () => {
    const activeOptions = chooseProfileOptions(isSignedIn, member);
    const { type } = await showActionModal({
      disableHapticFeedback: true,
      render: ({ handleModalHide }) => (
        <OptionsModal activeOptions={activeOptions} onClose={handleModalHide} />
      ),
    });
    if (!member) return;
    // The keys must match the types that the modal can resolve with. A type for which lookUp finds
    // nothing is ignored.
    const actions = {
      share: () => share(member),
      trash: () => handleRemoveFollowing(member.id),
      warning: () => handleComplain(member.id),
      cross: () => void setBlocked(member.id, true),
      unlock: () => void setBlocked(member.id, false),
    };
    const picked = lookUp(actions, type);
    // The action is handed over and not awaited, so the returned promise says nothing about its
    // result.
    if (picked) whenIdle(picked);
  };
}
