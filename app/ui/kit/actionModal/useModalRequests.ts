import { useCallback, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { registerOverlay } from '@/platform/overlayRegistry';

import type { ActionModalOptions, ActionModalResult, ShowActionModal } from './actionModalTypes';

const atOnce = (open: () => void) => open();

/**
 * Manages the requests for one dialog; a new request replaces the previous one. Each request resolves once, also when
 * it was replaced or closed by the lock. `schedule` decides when the dialog opens.
 */
export function useModalRequests(schedule: (open: () => void) => void = atOnce) {
  const isVisible = useSharedValue(false);
  const [options, setOptions] = useState<ActionModalOptions>({});
  const endPreviousRequest = useRef<() => void>(undefined);

  const request = useCallback<ShowActionModal>(
    (given) =>
      new Promise((resolve) => {
        let isConfirmed = false;
        let isResolved = false;
        let unregister: (() => void) | undefined;
        const finish = (result: ActionModalResult) => {
          if (isResolved) return;
          isResolved = true;
          unregister?.();
          given.onResolve?.(result);
          resolve(result);
        };
        // The main button may have been tapped while the closing animation is still running.
        const end = () => finish({ ok: isConfirmed });

        const show = () => {
          endPreviousRequest.current?.();
          endPreviousRequest.current = end;
          setOptions({
            ...given,
            onClose: () => {
              isConfirmed = true;
              given.onClose?.();
            },
            onResolve: (result) => {
              if (!isResolved) isVisible.set(false);
              finish(result);
            },
          });
          schedule(() => {
            if (!isResolved) isVisible.set(true);
          });
        };
        // Resolves now and not after the animation, so that whatever the caller opens next is below the lock.
        const dismiss = () => {
          if (endPreviousRequest.current === end) isVisible.set(false);
          end();
        };

        if (given.isAboveLock) show();
        else unregister = registerOverlay({ show, dismiss });
      }),
    [isVisible, schedule],
  );

  return { isVisible, options, request };
}
