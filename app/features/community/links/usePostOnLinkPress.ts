import { useCallback } from 'react';

import type { CommunityUserResponseRoleEnum } from '@/api/community/enumerations';
import { openLink } from '@/navigation/openLink';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { checkLink } from './checkLink';
import { useLinkAttempt, useSuspiciousLinkGuard } from './useSuspiciousLinkGuard';
import { getIsCommunityOfficialAccount } from '../people/getIsCommunityOfficialAccount';

/** Opens the links in a text of an author with this role. Only official accounts lead out of the app unasked. */
export function usePostOnLinkPress(authorRole?: CommunityUserResponseRoleEnum) {
  const { showActionModal } = useActionCallback();
  const { getIsAlreadyApproved, getModalParams } = useSuspiciousLinkGuard();
  const attempt = useLinkAttempt();

  return useCallback(
    (link: string): Promise<void> => {
      const follow = async () => {
        const { address, isExternal } = checkLink(link);
        const isTrusted =
          !isExternal || getIsCommunityOfficialAccount(authorRole) || getIsAlreadyApproved(link);
        await (isTrusted ? openLink(address, 'content') : showActionModal(getModalParams(link)));
      };
      return attempt(follow());
    },
    [attempt, authorRole, getIsAlreadyApproved, getModalParams, showActionModal],
  );
}
