import { useCallback } from 'react';

import type { CommunityUserResponseRoleEnum } from '@/api/community/enumerations';
import { openLink } from '@/navigation/openLink';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { checkLink } from './checkLink';
import { useLinkErrorToast, useSuspiciousLinkGuard } from './useSuspiciousLinkGuard';
import { getIsCommunityOfficialAccount } from '../people/getIsCommunityOfficialAccount';

/**
 * Opens links in a text written by an author with this role. Asks before opening external links, unless the author is
 * an official account.
 */
export function usePostOnLinkPress(authorRole?: CommunityUserResponseRoleEnum) {
  const { showActionModal } = useActionCallback();
  const { getIsAlreadyApproved, getModalParams } = useSuspiciousLinkGuard();
  const toastOnError = useLinkErrorToast();

  return useCallback(
    (link: string): Promise<void> => {
      const follow = async () => {
        const { address, isExternal } = checkLink(link);
        const isTrusted =
          !isExternal || getIsCommunityOfficialAccount(authorRole) || getIsAlreadyApproved(link);
        await (isTrusted ? openLink(address, 'content') : showActionModal(getModalParams(link)));
      };
      return toastOnError(follow());
    },
    [toastOnError, authorRole, getIsAlreadyApproved, getModalParams, showActionModal],
  );
}
