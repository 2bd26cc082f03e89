import { useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { useSharedFlag } from './useSharedFlag';

export interface ModalProps extends Omit<BottomSheetProps, 'isOpen' | 'onGone'> {
  /** The owner opens and closes the sheet by this value. */
  isVisible: SharedValue<boolean>;
  /** The sheet has slid out completely. */
  onModalHide?: () => void;
}

/** A bottom sheet over the screen that it is placed in. Its content exists only while it can be seen. */
export function Modal({ onModalHide, ...sheetProps }: ModalProps) {
  const isOpen = useSharedFlag(sheetProps.isVisible);
  const [isGone, setIsGone] = useState(true);
  if (isOpen && isGone) setIsGone(false);
  if (isGone) return null;

  const handleGone = () => {
    setIsGone(true);
    onModalHide?.();
  };
  return <BottomSheet {...sheetProps} isOpen={isOpen} onGone={handleGone} />;
}
