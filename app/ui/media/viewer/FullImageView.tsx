import { type PropsWithChildren, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useSharedFlag } from '@/ui/kit/overlays/useSharedFlag';

import { ImageViewLayers } from './ImageViewLayers';

export type FullImageViewProps = PropsWithChildren<{
  /** The owner opens and closes the viewer by this value. */
  isVisible: SharedValue<boolean>;
  /** The user asks to close; the owner turns `isVisible` off. */
  onClose: () => void;
  /** The picture has slid out; told once each time the viewer is closed. */
  onModalHide?: () => void;
  /** Of the layer that holds the picture. */
  containerStyle?: StyleProp<ViewStyle>;
}>;

/** Shows one picture over the whole app. Its content exists only while it can be seen. */
export function FullImageView({ onModalHide, ...layersProps }: FullImageViewProps) {
  const isOpen = useSharedFlag(layersProps.isVisible);
  const [isGone, setIsGone] = useState(true);
  if (isOpen && isGone) setIsGone(false);
  if (isGone) return null;

  const handleGone = () => {
    setIsGone(true);
    onModalHide?.();
  };
  return <ImageViewLayers {...layersProps} isOpen={isOpen} onGone={handleGone} />;
}
