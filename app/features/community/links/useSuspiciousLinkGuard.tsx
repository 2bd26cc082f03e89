import { useCallback, useMemo } from 'react';

import { openLink } from '@/navigation/openLink';
import { useLocale } from '@/services/locale/useLocale';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { Typography } from '@/ui/kit/basics/Typography';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

const TOAST_TIME = 3000;

/** Until the app is closed. */
const approvedLinks = new Set<string>();

/** Gives the function that does something with a link, and tells the user when that fails. */
export function useLinkAttempt() {
  const { cannotOpen } = useLocale().translations.system.linksGuard;
  const showToast = useToastsDispatch();
  return useCallback(
    (attempt: Promise<unknown>) =>
      attempt.then(
        () => undefined,
        () =>
          showToast({
            actionType: 'push',
            type: ToastType.Error,
            message: cannotOpen,
            isAutoDismissible: true,
            autoDismissTimeout: TOAST_TIME,
          }),
      ),
    [cannotOpen, showToast],
  );
}

/** The question before a link of a member leads out of the app. */
export function useSuspiciousLinkGuard() {
  const { common, system } = useLocale().translations;
  const attempt = useLinkAttempt();

  return useMemo(
    () => ({
      getIsAlreadyApproved: (link: string) => approvedLinks.has(link),
      getModalParams: (link: string): ActionModalOptions => ({
        customIcon: <Typography icon={IconEnum.Warning} size={48} colorVariant="warning" />,
        title: system.linksGuard.areYouSure,
        text: link,
        // An address has no blanks to break at.
        textStyle: { maxWidth: '100%' },
        buttonText: common.continue,
        cancelText: common.cancel,
        onClose: () => {
          approvedLinks.add(link);
          void attempt(openLink(link, 'content'));
        },
      }),
    }),
    [attempt, common, system],
  );
}
