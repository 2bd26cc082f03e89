import { useCallback } from 'react';

import type { ShowActionModal } from './actionModalTypes';
import { useModalRequests } from './useModalRequests';

/** A dialog of the screen's own, which draws `ActionCallbackModal` with `options` and `isVisible`. */
export function useLocalActionCallback() {
  const { isVisible, options, request } = useModalRequests();

  const showModal = useCallback<ShowActionModal>(
    (given) => {
      const result = request(given);
      isVisible.set(true);
      return result;
    },
    [isVisible, request],
  );
  const hideModal = useCallback(() => isVisible.set(false), [isVisible]);

  return { isVisible, options, showModal, hideModal };
}
