import { type PropsWithChildren, useEffect, useMemo } from 'react';

import { dismissOverlays } from '@/platform/overlayDoor';
import { userLeftListeners } from '@/services/auth/sessionListeners';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { wait } from '@/services/utils/wait';
import { useSharedFlag } from '@/ui/kit/overlays/useSharedFlag';
import { whenIdle } from '@/ui/kit/overlays/whenIdle';

import { ActionCallbackModal } from './ActionCallbackModal';
import { publishActionModal } from './showActionModalGlobal';
import { type ActionCallback, ActionCallbackContext, IsDialogOpenContext } from './useActionCallback';
import { useModalRequests } from './useModalRequests';

/** Owns the app's one dialog and draws it over its children, but for the toasts. */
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
  // Any overlay, also one that waits behind the lock, was meant for the user who has left. So are those by which the
  // requests that are cancelled with the session report their failures; they come first.
  useEffect(() => userLeftListeners.add(() => wait(0).then(dismissOverlays)), []);

  return (
    <ActionCallbackContext value={value}>
      <IsDialogOpenContext value={isOpen}>{children}</IsDialogOpenContext>
      <ActionCallbackModal {...options} isVisible={isVisible} />
    </ActionCallbackContext>
  );
}
