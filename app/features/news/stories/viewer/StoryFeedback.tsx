/*
 * Places the comment field and the reaction buttons at the lower edge of a slide and keeps them
 * above the keyboard. The keyboard's progress drives the dimming, the lift and the flag that
 * pauses the story. `useCommentForm` supplies the text, the error and the sending state, which
 * also goes into that flag. The buttons get `submit`, so sending starts there and not in the
 * field.
 */
import { useEffect, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { StoryPageResponse } from '@/api/content/storyRecords';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextField } from '@/ui/kit/forms/TextField';
import { TELEGRAM_ANDROID_TIMING_CONFIG } from '@/ui/kit/keyboard/keyboardTiming';
import { useKeyboardAnimation } from '@/ui/kit/keyboard/useKeyboardAnimation';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { StoryFeedbackButtons } from './StoryFeedbackButtons';
import { useCommentForm } from './useCommentForm';
import type { InterfaceStyle } from './useSlideGestures';

/**
 * Reached when the keyboard is fully open. Halfway, at a progress of 0.5, the target is 0.375.
 */
const BACKDROP_OPACITY = 0.75;
/** With an open keyboard, the distance from the lower edge is reduced by this share. */
const KEYBOARD_SQUEEZE = 0.3;

interface StoryFeedbackProps {
  storyId: string;
  /**
   * Its `isComments` decides whether there is a comment field. The buttons are rendered in both
   * cases.
   */
  slide: StoryPageResponse;
  /** True while the keyboard is open or a comment is being sent. Pauses the story. */
  isFeedbackFocusedSharedValue: SharedValue<boolean>;
  /**
   * Goes to the bar only. The backdrop keeps its own opacity, which follows the keyboard.
   */
  interfaceStyle: InterfaceStyle;
}

/** The comment field and the reactions. Moves up with the keyboard, and dims the slide. */
export function StoryFeedback({
  storyId,
  slide,
  isFeedbackFocusedSharedValue,
  interfaceStyle,
}: StoryFeedbackProps) {
  const { about } = useLocale().translations;
  const { secondary500 } = useAppTheme();
  const { altBackground } = useThemedStyles();
  const { bottom } = useSafeAreaStyles().bottomPosition;
  const { input, field, error, submit, isSending } = useCommentForm(storyId, slide.id);

  const { height, progress } = useKeyboardAnimation();
  // A copy of the keyboard state for React. The buttons need it as a prop, and a change of a
  // shared value does not cause a render.
  const [isKeyboardOpen, setIsKeyboardOpen] = useState(false);
  // Any progress above 0 counts as open. The story therefore pauses as soon as the keyboard starts
  // to appear, and can go on only when it has gone completely.
  useAnimatedReaction(
    () => progress.get() > 0,
    (isOpen) => {
      // This runs on the UI thread, where a shared value can be set directly but a React state
      // setter has to go through `scheduleOnRN`. The worklet captures `isSending`, so it must be a
      // dependency. Otherwise the flag would be calculated from an old value when sending starts
      // or ends.
      isFeedbackFocusedSharedValue.set(isOpen || isSending);
      scheduleOnRN(setIsKeyboardOpen, isOpen);
    },
    [isSending],
  );
  // The shared value belongs to the caller and can outlive this component. Without the reset,
  // unmounting with an open keyboard would leave the story paused.
  useEffect(() => () => isFeedbackFocusedSharedValue.set(false), [isFeedbackFocusedSharedValue]);

  // Browsers do not report the on-screen keyboard, so use the focus of the field instead.
  const reportFocus = (isFocused: boolean) => Platform.OS === 'web' && progress.set(isFocused ? 1 : 0);

  const backdropStyle = useAnimatedStyle(() => ({ opacity: withTiming(progress.get() * BACKDROP_OPACITY) }));
  // With a bottom inset of 20, a closed keyboard gives 0 + 20 = 20. A fully open one with a height
  // of 300 gives 300 + 20 * 0.7 = 314.
  const liftStyle = useAnimatedStyle(() => ({
    paddingBottom: withTiming(
      height.get() + bottom * (1 - KEYBOARD_SQUEEZE * progress.get()),
      TELEGRAM_ANDROID_TIMING_CONFIG,
    ),
  }));

  // The backdrop is above the slide and below the bar, and ignores touches. The bar has
  // `box-none`: its field and buttons take touches, but the empty space between them lets touches
  // through to the slide.
  return (
    <>
      <Animated.View style={[styles.backdrop, altBackground, pointerEventsStyles.none, backdropStyle]} />
      <Animated.View style={[styles.bar, pointerEventsStyles['box-none'], interfaceStyle, liftStyle]}>
        {slide.isComments && (
          <View style={styles.comment}>
            <TextField
              ref={input}
              multiline
              autoCorrect
              autoCapitalize="sentences"
              returnKeyType="done"
              submitBehavior="blurAndSubmit"
              // Same as `submitBehavior`, for react-native-web, which only supports the old prop.
              blurOnSubmit
              isFixedHeight={false}
              accessibilityLabel={about.comment}
              placeholder={about.comment}
              placeholderTextColor={secondary500}
              value={field.value}
              style={styles.input}
              onChangeText={field.onChange}
              onSubmitEditing={() => input.current?.blur()}
              onFocus={() => reportFocus(true)}
              onBlur={() => {
                reportFocus(false);
                // The custom handler replaces the one from the form, so the form has to be told
                // about the blur here.
                field.onBlur();
              }}
            />
            <Typography aria-live="polite" size={12} colorVariant="red300" style={styles.error}>
              {error}
            </Typography>
          </View>
        )}
        <StoryFeedbackButtons
          storyId={storyId}
          slide={slide}
          isKeyboardOpen={isKeyboardOpen}
          isSending={isSending}
          onSend={submit}
        />
      </Animated.View>
    </>
  );
}

/**
 * The error starts at the lower edge of the comment box, over its margin of 16. As it is
 * positioned absolutely, the field does not jump when an error appears. The input grows with its
 * text up to a height of 150.
 */
const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 2 },
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 3,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: layoutPadding,
  },
  comment: { flex: 1, marginBottom: 16 },
  input: { maxHeight: 150 },
  error: { position: 'absolute', top: '100%' },
});
