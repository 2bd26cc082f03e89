import { useShownUntilGone } from '@/ui/kit/overlays/useShownUntilGone';

import { ImageViewLayers, type ImageViewLayersProps } from './ImageViewLayers';

export interface FullImageViewProps extends Omit<ImageViewLayersProps, 'isOpen' | 'onGone'> {
  /** Called once after each closing animation. */
  onModalHide?: () => void;
}

/** Shows one picture over the whole app. Its content is mounted only while visible. */
export function FullImageView({ onModalHide, ...layersProps }: FullImageViewProps) {
  const { isOpen, isGone, handleGone } = useShownUntilGone(layersProps.isVisible, onModalHide);
  return isGone ? null : <ImageViewLayers {...layersProps} isOpen={isOpen} onGone={handleGone} />;
}
