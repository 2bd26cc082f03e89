import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { useShownUntilGone } from './useShownUntilGone';

export interface ModalProps extends Omit<BottomSheetProps, 'isOpen' | 'onGone'> {
  /** The sheet has slid out completely. */
  onModalHide?: () => void;
}

/** A bottom sheet over the screen that it is placed in. Its content exists only while it can be seen. */
export function Modal({ onModalHide, ...sheetProps }: ModalProps) {
  const { isOpen, isGone, handleGone } = useShownUntilGone(sheetProps.isVisible, onModalHide);
  return isGone ? null : <BottomSheet {...sheetProps} isOpen={isOpen} onGone={handleGone} />;
}
