import { useCallback } from 'react';

import { shareText } from '@/platform/share';
import type { ShareContent } from '@/platform/share/types';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useSuccessToast } from '@/ui/kit/toasts/useSuccessToast';

import { getShareLink, type ShareLink } from './shareLinks';

/**
 * Returns a function that opens the system's share sheet for a URL. It does not wait for the user's choice. Where
 * there is no share sheet, the URL is copied and a toast says so.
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

/** Like `useShareAddress`, for a link that opens something in the app. */
export function useShareLink() {
  const shareAddress = useShareAddress();
  return ({ title, ...link }: ShareLink & { title?: string }) =>
    shareAddress({ title, message: title, url: getShareLink(link) });
}
