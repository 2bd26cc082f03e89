import { useCallback, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { enterOverlayDoor } from '@/platform/overlayDoor';

import type { ActionModalOptions, ActionModalResult, ShowActionModal } from './actionModalTypes';

const atOnce = (open: () => void) => open();

/**
 * Requests to one dialog, of which the last has it. Every request is answered once, also one that was replaced
 * or that the lock has dismissed. `schedule` chooses the moment at which the dialog opens.
 */
export function useModalRequests(schedule: (open: () => void) => void = atOnce) {
  const isVisible = useSharedValue(false);
  const [options, setOptions] = useState<ActionModalOptions>({});
  const endLastRequest = useRef<() => void>(undefined);

  const request = useCallback<ShowActionModal>(
    (given) =>
      new Promise((resolve) => {
        let isConfirmed = false;
        let isAnswered = false;
        let leaveDoor: (() => void) | undefined;
        const answer = (result: ActionModalResult) => {
          if (isAnswered) return;
          isAnswered = true;
          leaveDoor?.();
          given.onResolve?.(result);
          resolve(result);
        };
        // The dialog may still be sliding out after its main button.
        const end = () => answer({ ok: isConfirmed });

        const show = () => {
          endLastRequest.current?.();
          endLastRequest.current = end;
          setOptions({
            ...given,
            onClose: () => {
              isConfirmed = true;
              given.onClose?.();
            },
            onResolve: (result) => {
              if (!isAnswered) isVisible.set(false);
              answer(result);
            },
          });
          schedule(() => {
            if (!isAnswered) isVisible.set(true);
          });
        };
        // Answers now, not when the dialog has slid out: what the answer opens must end up under the lock.
        const dismiss = () => {
          if (endLastRequest.current === end) isVisible.set(false);
          end();
        };

        if (given.isAboveLock) show();
        else leaveDoor = enterOverlayDoor({ show, dismiss });
      }),
    [isVisible, schedule],
  );

  return { isVisible, options, request };
}
