import { useCallback } from 'react';

import { useModalRequests } from './useModalRequests';

/** A dialog inside a screen. The screen renders `ActionCallbackModal` with `options` and `isVisible`. */
export function useLocalActionCallback() {
  const { isVisible, options, request: showModal } = useModalRequests();
  const hideModal = useCallback(() => isVisible.set(false), [isVisible]);

  return { isVisible, options, showModal, hideModal };
}
