import { createContext, useContext } from 'react';
import type { View } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

import type { ImageResponseResizeModeEnum } from '@/api/client/ImageResponse';

export interface ZoomImageInfo {
  uri: string;
  resizeMode?: ImageResponseResizeModeEnum;
  containerWidth: number;
  containerHeight: number;
}

export interface Point {
  x: number;
  y: number;
}

export interface CommunityImageZoom {
  setZoomImageInfo: (info: ZoomImageInfo | undefined) => void;
  /** Container of the zoomed photo. In a wide browser window it does not start at x = 0. */
  layer: AnimatedRef<View>;
  /** Position of the photo in `layer` when the pinch started. */
  pageX: SharedValue<number>;
  pageY: SharedValue<number>;
  /** Movement of the fingers since then. */
  deltaX: SharedValue<number>;
  deltaY: SharedValue<number>;
  scale: SharedValue<number>;
  /** Transform origin, relative to the photo's centre. */
  origin: SharedValue<Point>;
  /** Opacity of the dark background; `imageOpacity` is that of the photo. */
  backdrop: SharedValue<number>;
  imageOpacity: SharedValue<number>;
}

export const CommunityImageZoomContext = createContext<CommunityImageZoom | null>(null);

export function useCommunityImageZoom(): CommunityImageZoom {
  const zoom = useContext(CommunityImageZoomContext);
  if (!zoom) throw new Error('useCommunityImageZoom must be used within a CommunityZoomWrapper');
  return zoom;
}
