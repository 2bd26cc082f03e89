import type { StyleProp, ViewStyle } from 'react-native';

export interface ColorFilter {
  /** Name of the layer. "*" means all layers. */
  keypath: string;
  color: string;
}

export interface VectorAnimationProps {
  source: object;
  style?: StyleProp<ViewStyle>;
  /** Default: true. */
  isPlaying?: boolean;
  isLooping?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: ColorFilter[];
  /** Not called for an animation that loops. */
  onFinish?: () => void;
}
