import { useEffect, useEffectEvent } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { playHaptic } from '@/platform/haptics';
import { Modal } from '@/ui/kit/overlays/Modal';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';
import { useSharedFlag } from '@/ui/kit/overlays/useSharedFlag';

import { ActionModalContent } from './ActionModalContent';
import type { ActionModalOptions } from './actionModalTypes';
import { useCloseReport } from './useCloseReport';

/** The face has arrived by then. */
const HAPTIC_DELAY = 600;

export interface ActionCallbackModalProps extends ActionModalOptions {
  isVisible: SharedValue<boolean>;
}

/** The dialog of the app: a bottom sheet with a face, texts and buttons, or with custom content. */
export function ActionCallbackModal({ isVisible, ...options }: ActionCallbackModalProps) {
  const { render, isModal = true, isIconDisabled = false, disableHapticFeedback = false } = options;
  const isOpen = useSharedFlag(isVisible);
  const report = useCloseReport(options.onResolve);

  const close = (ok: boolean) => {
    report.begin({ ok });
    isVisible.set(false);
  };
  const handleClose = () => close(false);

  const handleOpenChange = useEffectEvent(() => {
    if (isOpen) report.reset();
    else report.beginUnlessBegun();
    return isOpen && !isIconDisabled && !disableHapticFeedback;
  });
  useEffect(() => {
    if (!handleOpenChange()) return undefined;
    const timer = setTimeout(() => playHaptic('heavy'), HAPTIC_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);

  usePreventAndroidBackButton(() => {
    handleClose();
    return true;
  }, isOpen);

  const content = render ? (
    render({ handleModalHide: (type) => report.end({ ok: false, type }), handleClose, isVisible })
  ) : (
    <ActionModalContent {...options} onConfirm={() => close(true)} onCancel={handleClose} />
  );
  if (render && !isModal) return content;

  return (
    <Modal
      isVisible={isVisible}
      isAboveLock={options.isAboveLock}
      label={options.title || options.text}
      containerStyle={options.containerStyle}
      disableDefaultPaddings={options.disableDefaultPaddings}
      disableKeyboardAwareScrollView={options.disableKeyboardAwareScrollView}
      onClose={handleClose}
      onModalHide={() => report.end()}
    >
      {content}
    </Modal>
  );
}
