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
  isLooping?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: ColorFilter[];
}
