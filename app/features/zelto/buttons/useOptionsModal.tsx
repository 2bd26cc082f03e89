import type { ReactNode } from 'react';

import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { TelematicsModalLayout } from './TelematicsModalLayout';

/** Opens the app's dialog with a row of cards. It lies outside the navigator: they get no navigation from a hook. */
export function useOptionsModal() {
  const { showActionModal } = useActionCallback();

  return (title: string, renderCards: (close: () => void) => ReactNode) => {
    let isOpen = true;
    void showActionModal({
      title,
      disableHapticFeedback: true,
      disableKeyboardAwareScrollView: true,
      onResolve: () => {
        isOpen = false;
      },
      render: ({ handleClose }) => {
        // A command may end long after its dialog has gone, and must not close the next one.
        const close = () => {
          if (isOpen) handleClose();
        };
        return (
          <TelematicsModalLayout title={title} onClose={close}>
            {renderCards(close)}
          </TelematicsModalLayout>
        );
      },
    });
  };
}
