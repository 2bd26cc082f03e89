import { useCallback, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import type { ActionModalOptions, ActionModalResult, ShowActionModal } from './actionModalTypes';

/** Requests to one dialog, of which the last has it. Every request is answered once, also one that was replaced. */
export function useModalRequests() {
  const isVisible = useSharedValue(false);
  const [options, setOptions] = useState<ActionModalOptions>({});
  const endLastRequest = useRef<() => void>(undefined);

  const request = useCallback<ShowActionModal>(
    (given) =>
      new Promise((resolve) => {
        endLastRequest.current?.();

        let isConfirmed = false;
        let isAnswered = false;
        const answer = (result: ActionModalResult) => {
          if (isAnswered) return;
          isAnswered = true;
          given.onResolve?.(result);
          resolve(result);
        };
        // The dialog may still be sliding out after its main button.
        endLastRequest.current = () => answer({ ok: isConfirmed });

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
      }),
    [isVisible],
  );

  /** Closes the dialog and answers its request now, not when it has slid out. */
  const dismiss = useCallback(() => {
    isVisible.set(false);
    endLastRequest.current?.();
  }, [isVisible]);

  return { isVisible, options, request, dismiss };
}
