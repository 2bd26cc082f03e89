import { useCallback } from 'react';

import { shareText } from '@/platform/share';
import type { ShareContent } from '@/platform/share/types';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getShareLink, type ShareLink } from './shareLinks';

/**
 * Gives the function that offers an address in the system's share sheet. Nobody waits for what the user does there;
 * where there is no sheet, they are told that the address was copied.
 */
export function useShareAddress(): (content: ShareContent) => void {
  const showSuccess = useSuccessToast();
  const showError = useErrorToast();
  return useCallback(
    (content) => {
      const { linkCopied, linkNotShared } = localizedStrings.common;
      shareText(content).then(
        (outcome) => outcome === 'copied' && showSuccess(linkCopied),
        () => showError(linkNotShared),
      );
    },
    [showError, showSuccess],
  );
}

/** The same for a link that leads back into the app. */
export function useShareLink() {
  const shareAddress = useShareAddress();
  return ({ title, ...link }: ShareLink & { title?: string }) =>
    shareAddress({ title, message: title, url: getShareLink(link) });
}
