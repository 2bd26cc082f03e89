import Animated from 'react-native-reanimated';
import Svg, { Ellipse, LinearGradient, Path } from 'react-native-svg';

/** Vector parts that take animated properties. */
export const AnimatedPath = Animated.createAnimatedComponent(Path);
export const AnimatedGradient = Animated.createAnimatedComponent(LinearGradient);
export const AnimatedSvg = Animated.createAnimatedComponent(Svg);
export const AnimatedEllipse = Animated.createAnimatedComponent(Ellipse);
