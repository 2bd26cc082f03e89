/*
 * Shows a single slide in three layers: the background, the texts inside the gesture area, and an
 * optional link button on top. Touches on the gesture area go to the `gesture` from the parent,
 * while the button handles its own presses. Both report a touch through the same shared value, so
 * holding the button counts as touching the slide.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ComposedGesture, GestureDetector } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { tryToOpenLink } from '@/navigation/openLink';
import { layoutPadding } from '@/services/constants/layout';
import { lookUp } from '@/services/utils/lookUp';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { GestureHandlerButton } from '@/ui/kit/buttons/GestureHandlerButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { STORY_HEADER_HEIGHT, STORY_HEADER_PADDING } from './StoryHeader';
import { StorySlideBackground } from './StorySlideBackground';

/**
 * Space left free under the slide, in addition to the bottom margin of the safe area: with a
 * margin of 34, the slide ends 112 above the bottom.
 */
const FEEDBACK_BAR_HEIGHT = 78;

interface StorySlideProps {
  slide: StoryPageResponse;
  gesture: ComposedGesture;
  /**
   * The gestures from `useSlideGestures` write this value too. Whoever sets it to true must set it
   * back to false, otherwise the story would still count as touched.
   */
  isTouchedSharedValue: SharedValue<boolean>;
}

/** The button is not inside `GestureDetector`, otherwise a tap on it would also change the slide. */
export function StorySlide({ slide, gesture, isTouchedSharedValue }: StorySlideProps) {
  const { marginBottom, paddingTop } = useSafeAreaStyles();
  // `id` is the key of the background, so a new slide mounts a fresh one instead of reusing the
  // image or animation of the last slide. The button needs both a text and a link.
  // `collapsable={false}` keeps the native view that `GestureDetector` attaches to, since Android
  // may drop views that only do layout.
  const { id, title, text, buttonText, buttonLink, buttonStyle } = slide;

  return (
    <View style={[styles.slide, { marginBottom: marginBottom.marginBottom + FEEDBACK_BAR_HEIGHT }]}>
      <StorySlideBackground key={id} slide={slide} />
      <GestureDetector gesture={gesture}>
        <View testID="STORY.SLIDE" collapsable={false} style={[sharedLayoutStyles.flex, paddingTop]}>
          <View aria-live="polite" style={[styles.texts, pointerEventsStyles.none]}>
            {!!title && (
              <Typography accessibilityRole="header" size={24} fontWeight={700} colorVariant="white">
                {title}
              </Typography>
            )}
            {!!text && (
              <Typography size={18} colorVariant="white" style={sharedLayoutStyles.mt16}>
                {text}
              </Typography>
            )}
          </View>
        </View>
      </GestureDetector>
      {!!buttonText && !!buttonLink && (
        <SlideButton
          text={buttonText}
          link={buttonLink}
          styleVariant={lookUp(ButtonStyleVariantEnum, buttonStyle)}
          isTouchedSharedValue={isTouchedSharedValue}
        />
      )}
    </View>
  );
}

interface SlideButtonProps extends Pick<StorySlideProps, 'isTouchedSharedValue'> {
  text: string;
  link: string;
  /**
   * Undefined if `lookUp` finds no style for the slide; the button and its text get the same
   * value, so they stay consistent.
   */
  styleVariant?: ButtonStyleVariantEnum;
}

/**
 * Mirrors its held state into the shared touch value. The effect has no setup and only returns a
 * cleanup, which releases the touch if the slide changes under the finger.
 */
function SlideButton({ text, link, styleVariant, isTouchedSharedValue }: SlideButtonProps) {
  const { shadow } = useThemedStyles();
  // If the button unmounts while it is pressed, `onHeldChange(false)` is not called.
  useEffect(() => () => isTouchedSharedValue.set(false), [isTouchedSharedValue]);

  return (
    <GestureHandlerButton
      accessibilityLabel={text}
      styleVariant={styleVariant}
      style={[styles.button, shadow]}
      onHeldChange={(isHeld) => isTouchedSharedValue.set(isHeld)}
      onPress={() => void tryToOpenLink(link, 'content')}
    >
      <ButtonText size={16} fontWeight={600} styleVariant={styleVariant}>
        {text}
      </ButtonText>
    </GestureHandlerButton>
  );
}

/**
 * The texts start below the header: twice its padding of 12, its height and a gap of 12, which is
 * the height plus 36. The safe area is added by `paddingTop` on the parent. `overflow: 'hidden'`
 * on the slide cuts the background to the rounded corners.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, overflow: 'hidden', borderBottomLeftRadius: 20, borderBottomRightRadius: 20 },
  texts: { marginTop: STORY_HEADER_PADDING * 2 + STORY_HEADER_HEIGHT + 12, marginHorizontal: layoutPadding },
  button: { position: 'absolute', left: layoutPadding, right: layoutPadding, bottom: 16 },
});
