import { memo, type RefObject } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { UXTapZone } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const START_OFFSET = 300;
/** The button is fully visible from this offset on, so larger offsets need not be reported. */
export const SCROLL_TO_TOP_BUTTON_END_OFFSET = 450;

interface ScrollToTopButtonProps {
  scrollOffset: SharedValue<number>;
  listRef: RefObject<{ scrollToOffset: (target: { offset: number; animated: boolean }) => void } | null>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

export const ScrollToTopButton = memo(function ScrollToTopButton({
  scrollOffset,
  listRef,
  containerStyle,
  onPress,
}: ScrollToTopButtonProps) {
  const { primary400BG } = useThemedStyles();
  const presence = useAnimatedStyle(() => {
    const opacity = interpolate(
      scrollOffset.get(),
      [START_OFFSET, SCROLL_TO_TOP_BUTTON_END_OFFSET],
      [0, 1],
      Extrapolation.CLAMP,
    );
    // `display: none`, because a transparent button would still catch taps on the post below it.
    return {
      opacity,
      display: opacity > 0 ? 'flex' : 'none',
      transform: [{ translateY: 10 - 30 * opacity }],
    };
  });

  const scrollToTop = () => {
    onPress?.();
    listRef.current?.scrollToOffset({ offset: 0, animated: true });
  };

  return (
    <Animated.View style={[containerStyle, presence]}>
      <StyledTouchableOpacity
        accessibilityLabel={localizedStrings.screenReader.toTop}
        hitSlop={UXTapZone}
        style={[sharedLayoutStyles.center, styles.circle, primary400BG]}
        onPress={scrollToTop}
      >
        <Typography icon={IconEnum.ArrowUp} size={24} colorVariant="white" />
      </StyledTouchableOpacity>
    </Animated.View>
  );
});

const styles = StyleSheet.create({ circle: { width: 48, height: 48, borderRadius: 24 } });
