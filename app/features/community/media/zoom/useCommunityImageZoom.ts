import { createContext, useContext } from 'react';
import type { View } from 'react-native';
import type { AnimatedRef, SharedValue } from 'react-native-reanimated';

import type { ImageResponseResizeModeEnum } from '@/api/client/ImageResponse';

/** The photo that is lifted out of its list. */
export interface ZoomImageInfo {
  /** Empty when the photo has no address. */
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
  /** What the photo is lifted into. In a wide browser window it does not begin at the window's edge. */
  layer: AnimatedRef<View>;
  /** Where the photo's frame lay in the layer when it was lifted. */
  pageX: SharedValue<number>;
  pageY: SharedValue<number>;
  /** How far the fingers have moved it since. */
  deltaX: SharedValue<number>;
  deltaY: SharedValue<number>;
  scale: SharedValue<number>;
  /** The point that stays under the fingers, from the photo's centre. */
  origin: SharedValue<Point>;
  /** The opacities of the dimmed screen and of the photo. */
  backdrop: SharedValue<number>;
  imageOpacity: SharedValue<number>;
}

export const CommunityImageZoomContext = createContext<CommunityImageZoom | null>(null);

export function useCommunityImageZoom(): CommunityImageZoom {
  const zoom = useContext(CommunityImageZoomContext);
  if (!zoom) throw new Error('useCommunityImageZoom must be used within a CommunityZoomWrapper');
  return zoom;
}
