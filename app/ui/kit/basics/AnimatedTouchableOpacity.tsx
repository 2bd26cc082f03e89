import Animated from 'react-native-reanimated';

import { StyledTouchableOpacity } from './StyledTouchableOpacity';

export const AnimatedTouchableOpacity = Animated.createAnimatedComponent(StyledTouchableOpacity);
