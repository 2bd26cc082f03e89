/*
 * Shows one dialog and reports its result to `onResolve`. Closing takes two steps: the result is
 * noted when closing begins and delivered once the sheet is hidden. The caller owns the visibility
 * flag, which may also be cleared from outside, so the component watches it as well as its own
 * buttons.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { playHaptic } from '@/platform/haptics';
import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';
import { Modal } from '@/ui/kit/overlays/Modal';
import { usePreventAndroidBackButton } from '@/ui/kit/overlays/usePreventAndroidBackButton';
import { useSharedFlag } from '@/ui/kit/overlays/useSharedFlag';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { ActionModalContent } from './ActionModalContent';
import type { ActionModalOptions } from './actionModalTypes';
import { useCloseReport } from './useCloseReport';

/** The delay until the face is visible. */
const HAPTIC_DELAY_MS = 600;

/**
 * The dialog itself sets `isVisible` to false on closing, but leaves opening to the owner.
 */
export interface ActionCallbackModalProps extends ActionModalOptions {
  isVisible: SharedValue<boolean>;
}

/** The dialog of the app: a bottom sheet with a face, texts and buttons, or with custom content. */
export function ActionCallbackModal({ isVisible, ...options }: ActionCallbackModalProps) {
  const { render, isModal = true, isIconDisabled = false, disableHapticFeedback = false } = options;
  const isOpen = useSharedFlag(isVisible);
  const report = useCloseReport(options.onResolve);

  // The result has to be noted before the flag changes. Otherwise the reaction to the flag would
  // find no result begun, and a confirmation would count as a plain dismissal.
  const close = (ok: boolean) => {
    report.begin({ ok });
    isVisible.set(false);
  };
  const handleClose = () => close(false);

  // As an effect event it reads the current options without making them dependencies, so new
  // options for an open dialog neither reset the report nor repeat the vibration.
  const handleOpenChange = useEffectEvent(() => {
    if (isOpen) report.reset();
    else report.beginUnlessBegun();
    return isOpen && !isIconDisabled && !disableHapticFeedback;
  });
  // A dialog closed within the 600 ms does not vibrate, as the cleanup cancels the timer.
  useEffect(() => {
    if (!handleOpenChange()) return undefined;
    const timer = setTimeout(() => playHaptic('heavy'), HAPTIC_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isOpen]);

  // Returning `true` marks the press as handled, so Android does not also navigate back.
  usePreventAndroidBackButton(() => {
    handleClose();
    return true;
  }, isOpen);

  // Custom content can end the report directly with its own `type`, without waiting for the sheet
  // to hide.
  const renderContent = () =>
    render ? (
      render({ handleModalHide: (type) => report.end({ ok: false, type }), handleClose, isVisible })
    ) : (
      <ActionModalContent {...options} onConfirm={() => close(true)} onCancel={handleClose} />
    );
  // Also used for the failure view, so content with `isModal: false` that throws still gets a
  // sheet that can be closed.
  const renderSheet = (content: ReactNode) => (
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

  // The dialog is outside the error boundaries of the screens, and may show texts from the backend.
  return (
    <SectionErrorBoundary
      data={options.onResolve}
      renderFailure={(trouble) => renderSheet(<LoadFailure {...trouble} isCompact />)}
    >
      <Rendered content={() => (render && !isModal ? renderContent() : renderSheet(renderContent()))} />
    </SectionErrorBoundary>
  );
}

/** A separate component, so that the boundary above also catches errors thrown by `content`. */
const Rendered = ({ content }: { content: () => ReactNode }) => content();
