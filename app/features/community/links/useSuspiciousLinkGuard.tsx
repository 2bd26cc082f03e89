import { useCallback, useMemo } from 'react';

import { openLink } from '@/navigation/openLink';
import { useLocale } from '@/services/locale/useLocale';
import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { Typography } from '@/ui/kit/basics/Typography';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

const TOAST_TIME_MS = 3000;

/** Kept until the app is closed. */
const approvedLinks = new Set<string>();

/** Returns a function that shows a toast if the promise is rejected. */
export function useLinkErrorToast() {
  const { cannotOpen } = useLocale().translations.system.linksGuard;
  const showToast = useToastsDispatch();
  return useCallback(
    (opening: Promise<unknown>) =>
      opening.then(
        () => undefined,
        () =>
          showToast({
            actionType: 'push',
            type: ToastType.Error,
            message: cannotOpen,
            isAutoDismissible: true,
            autoDismissTimeout: TOAST_TIME_MS,
          }),
      ),
    [cannotOpen, showToast],
  );
}

/** Confirmation dialog for external links. */
export function useSuspiciousLinkGuard() {
  const { common, system } = useLocale().translations;
  const toastOnError = useLinkErrorToast();

  return useMemo(
    () => ({
      getIsAlreadyApproved: (link: string) => approvedLinks.has(link),
      getModalParams: (link: string): ActionModalOptions => ({
        customIcon: <Typography icon={IconEnum.Warning} size={48} colorVariant="warning" />,
        title: system.linksGuard.areYouSure,
        text: link,
        // Lets a long URL, which has no spaces, wrap.
        textStyle: { maxWidth: '100%' },
        buttonText: common.continue,
        cancelText: common.cancel,
        onClose: () => {
          approvedLinks.add(link);
          void toastOnError(openLink(link, 'content'));
        },
      }),
    }),
    [toastOnError, common, system],
  );
}
