import type { StyleProp, ViewStyle } from 'react-native';

export interface ColorFilter {
  /** Name of the layer to recolour; "*" stands for every layer. */
  keypath: string;
  color: string;
}

export interface VectorAnimationProps {
  /** The parsed content of a Lottie file. */
  source: object;
  style?: StyleProp<ViewStyle>;
  /** Starts by itself unless false. */
  isPlaying?: boolean;
  isLooping?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  colorFilters?: ColorFilter[];
  /** The end of an animation that does not loop. */
  onFinish?: () => void;
}
