import { useEffect, type ReactNode } from 'react';
import { type StyleProp, type ViewStyle, useWindowDimensions } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Modal } from '@/ui/kit/overlays/Modal';

interface FullScreenModalProps {
  isVisible: boolean;
  label?: string;
  style?: StyleProp<ViewStyle>;
  onClose: () => void;
  children: ReactNode;
}

export function FullScreenModal({ isVisible, style, ...modalProps }: FullScreenModalProps) {
  const height = useWindowDimensions().height * 0.8;
  const isShown = useSharedValue(isVisible);
  useEffect(() => isShown.set(isVisible), [isShown, isVisible]);
  return (
    <Modal {...modalProps} isVisible={isShown} disableDefaultPaddings containerStyle={[{ height }, style]} />
  );
}
