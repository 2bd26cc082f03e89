/*
 * Draws the bar on top of a story: one progress track for each slide, and a close button. A single
 * shared value drives all tracks, and each one cuts its own part out of it, so the bars move
 * without a React render. The container's opacity comes from `useSlideGestures`, which fades the
 * header out during a long press.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { clamp, type DerivedValue, useAnimatedStyle } from 'react-native-reanimated';

import type { StoryResponse } from '@/api/content/storyRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HEADER_BUTTON_DIM, HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';

import type { InterfaceStyle } from './useSlideGestures';

/**
 * `StorySlide` adds up this padding and the height below to place its texts under the header, so a
 * change here moves them too.
 */
export const STORY_HEADER_PADDING = 12;
export const STORY_HEADER_HEIGHT = HEADER_BUTTON_DIM;

interface StoryHeaderProps {
  story: StoryResponse;
  /**
   * Counted in slides, not in percent: 1.25 means that a quarter of the second slide is over.
   */
  progressSharedValue: DerivedValue<number>;
  containerStyle: InterfaceStyle;
}

/**
 * The header lies over the slide. `box-none` on the container and `none` on the bars let touches
 * through to the slide's gestures, so only the close button takes them. Closing does nothing if
 * there is no screen to go back to.
 */
export function StoryHeader({ story, progressSharedValue, containerStyle }: StoryHeaderProps) {
  const { common } = useLocale().translations;
  const { topPosition } = useSafeAreaStyles();
  const navigation = useAppNavigation();

  return (
    <Animated.View
      testID="STORY.HEADER"
      style={[
        sharedLayoutStyles.rowCenter,
        styles.header,
        pointerEventsStyles['box-none'],
        topPosition,
        containerStyle,
      ]}
    >
      <View style={[styles.bars, pointerEventsStyles.none]}>
        {story.pages.map(({ id }, index) => (
          <StoryHeaderSlideProgress
            key={id || index}
            progressSharedValue={progressSharedValue}
            index={index}
          />
        ))}
      </View>
      <HeaderButton
        accessibilityLabel={common.close}
        icon={IconEnum.Cross16}
        // Not from the theme, because the button is white in all themes.
        iconColor={COLORS.secondary700}
        styleVariant={ButtonStyleVariantEnum.WhitePrimary}
        defaultBorderColor="transparent"
        onPress={() => navigation.canGoBack() && navigation.goBack()}
      />
    </Animated.View>
  );
}

function StoryHeaderSlideProgress({
  progressSharedValue,
  index,
}: Pick<StoryHeaderProps, 'progressSharedValue'> & { index: number }) {
  // At a progress of 1.25, the bars 0, 1 and 2 get 100%, 25% and 0%. Without the clamp, bar 0
  // would be 125% wide and bar 2 would get -75%.
  const fillStyle = useAnimatedStyle(() => ({
    width: `${clamp(progressSharedValue.get() - index, 0, 1) * 100}%`,
  }));
  return (
    <View style={styles.track}>
      <Animated.View testID="STORY.BAR" style={[styles.fill, fillStyle]} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts the fill to the rounded ends of its track. The suffix `66` is a hex
 * alpha of 102/255, or 40%, so `secondary100` must be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', left: 0, right: 0, padding: STORY_HEADER_PADDING, zIndex: 10 },
  bars: { flex: 1, flexDirection: 'row', gap: 4, marginRight: 12 },
  track: {
    flex: 1,
    height: 2,
    borderRadius: 1,
    overflow: 'hidden',
    backgroundColor: `${COLORS.secondary100}66`,
  },
  fill: { height: '100%', backgroundColor: COLORS.secondary100 },
});
