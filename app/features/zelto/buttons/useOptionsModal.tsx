import type { ReactNode } from 'react';

import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';

import { TelematicsModalLayout } from './TelematicsModalLayout';

/** Opens a dialog with cards. It is outside the navigator, so they cannot use navigation hooks. */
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
        // Close only this dialog: its command may end when another one is already open.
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
