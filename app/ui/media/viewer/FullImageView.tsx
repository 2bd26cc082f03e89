import { useShownUntilGone } from '@/ui/kit/overlays/useShownUntilGone';

import { ImageViewLayers, type ImageViewLayersProps } from './ImageViewLayers';

export interface FullImageViewProps extends Omit<ImageViewLayersProps, 'isOpen' | 'onGone'> {
  /** The picture has slid out; told once each time the viewer is closed. */
  onModalHide?: () => void;
}

/** Shows one picture over the whole app. Its content exists only while it can be seen. */
export function FullImageView({ onModalHide, ...layersProps }: FullImageViewProps) {
  const { isOpen, isGone, handleGone } = useShownUntilGone(layersProps.isVisible, onModalHide);
  return isGone ? null : <ImageViewLayers {...layersProps} isOpen={isOpen} onGone={handleGone} />;
}
