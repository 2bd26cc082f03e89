import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { useShownUntilGone } from './useShownUntilGone';

export interface ModalProps extends Omit<BottomSheetProps, 'isOpen' | 'onGone'> {
  /** Called after the closing animation. */
  onModalHide?: () => void;
}

/** A bottom sheet above the screen that renders it. Its content is mounted only while visible. */
export function Modal({ onModalHide, ...sheetProps }: ModalProps) {
  const { isOpen, isGone, handleGone } = useShownUntilGone(sheetProps.isVisible, onModalHide);
  return isGone ? null : <BottomSheet {...sheetProps} isOpen={isOpen} onGone={handleGone} />;
}
