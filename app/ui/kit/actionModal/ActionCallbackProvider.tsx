import { type PropsWithChildren, useEffect, useMemo } from 'react';

import { dismissOverlays } from '@/platform/overlayRegistry';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { wait } from '@/services/utils/wait';
import { useSharedFlag } from '@/ui/kit/overlays/useSharedFlag';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';

import { ActionCallbackModal } from './ActionCallbackModal';
import { publishActionModal } from './showActionModalGlobal';
import { type ActionCallback, ActionCallbackContext, IsDialogOpenContext } from './useActionCallback';
import { useModalRequests } from './useModalRequests';

/** Provides the app's single dialog and renders it above its children, below the toasts. */
export function ActionCallbackProvider({ children }: PropsWithChildren) {
  const { isVisible, options, request } = useModalRequests(whenIdle);
  const isOpen = useSharedFlag(isVisible);

  const value = useMemo<ActionCallback>(
    () => ({
      showActionModal: (given) => request({ buttonText: localizedStrings.system.close, ...given }),
    }),
    [request],
  );
  useEffect(() => publishActionModal(value.showActionModal), [value]);
  // After a sign-out, closes all overlays of the previous user, also those waiting behind the lock. `wait(0)`: the
  // requests that were cancelled with the session first show their errors, which are closed too.
  useEffect(() => userLeftListeners.add(() => wait(0).then(dismissOverlays)), []);

  return (
    <ActionCallbackContext value={value}>
      <IsDialogOpenContext value={isOpen}>{children}</IsDialogOpenContext>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </ActionCallbackContext>
  );
}
