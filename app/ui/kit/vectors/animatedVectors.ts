import Animated from 'react-native-reanimated';
import Svg, { Circle, Ellipse, LinearGradient, Path } from 'react-native-svg';

export const AnimatedPath = Animated.createAnimatedComponent(Path);
export const AnimatedGradient = Animated.createAnimatedComponent(LinearGradient);
export const AnimatedSvg = Animated.createAnimatedComponent(Svg);
export const AnimatedCircle = Animated.createAnimatedComponent(Circle);
export const AnimatedEllipse = Animated.createAnimatedComponent(Ellipse);
