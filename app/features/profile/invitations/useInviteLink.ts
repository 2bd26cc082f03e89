import { useQuery } from '@tanstack/react-query';

import { useMyCommunityProfileQuery } from '@/features/community/profileQueries';
import { ShareCampaignsEnum } from '@/navigation/shareLinks';
import { createInviteLink } from '@/platform/attribution';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';

import { useUserGetInvationCodeQuery } from '../queries';

/** Creates a new invitation link for each screen. `needs` are the queries that must load first. */
export function useInviteLink() {
  const userId = useAuth().userData?.sub;
  const invitation = useUserGetInvationCodeQuery();
  const profile = useMyCommunityProfileQuery({ retry: false });
  const code = invitation.data?.code;
  const profileId = profile.data?.id;

  const link = useQuery({
    queryKey: ['user', 'inviteLink', userId, code, profileId],
    queryFn: async () => {
      try {
        if (!code) throw new Error('The user has no invitation code');
        const parameters = {
          deep_link_value: ShareCampaignsEnum.Referral,
          deep_link_sub1: code,
          deep_link_sub2: userId,
          deep_link_sub3: profileId,
        };
        return await createInviteLink({ channel: 'app', campaign: 'invite', parameters });
      } catch (cause) {
        const owner = `${userId}, referral code: ${code}, community id: ${profileId}`;
        aLogger.error(new Error(`Caused error on invite link generation for user: ${owner}`, { cause }));
        throw cause;
      }
    },
    // The community profile is optional: without it, the link still opens the sign-up.
    enabled: !!invitation.data && !profile.isLoading,
    staleTime: Infinity,
    gcTime: 0,
    retry: false,
  });

  return { link, needs: [invitation] };
}
