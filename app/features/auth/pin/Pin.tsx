/*
 * Draws the PIN field as a row of `PIN_LENGTH` dots and animates it purely from props. A rising
 * `filledCount` recolours a dot and makes it pop; `isLoading` moves all dots to the centre, fades
 * them out and then fades a spinner in. The component holds no state and never sees the digits.
 * The timings of the transitions below depend on each other, so change them together.
 */
import { StyleSheet } from 'react-native';
import Animated, { type CSSAnimationProperties, type CSSTransitionProperties } from 'react-native-reanimated';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { PIN_LENGTH } from './checkPin';

const DOT_SIZE = 12;
/**
 * Width of one dot's place, and so also the distance between the centres of neighbouring dots.
 */
const DOT_DISTANCE = 3 * DOT_SIZE;

interface PinProps {
  filledCount: number;
  /** Colour of the empty dots, for backgrounds that are not from the theme. */
  color?: string;
  /** Replaces the dots by a spinner, after the PIN was accepted. */
  isLoading: boolean;
}

/** Shows the number of entered digits as dots. */
export function Pin({ filledCount, color, isLoading }: PinProps) {
  const { primary400, secondary700 } = useAppTheme();
  const emptyColor = color ?? secondary700;

  const renderDot = (index: number) => {
    // Dots fill from the left: with a count of 2, indexes 0 and 1 are filled.
    const isFilled = index < filledCount;
    // Shifts each dot to the middle of the row. With 4 dots 36 apart, index 0 moves by 1.5 * 36 =
    // 54, index 1 by 18, index 2 by -18 and index 3 by -54.
    const translateX = isLoading ? ((PIN_LENGTH - 1) / 2 - index) * DOT_DISTANCE : 0;
    return (
      <Animated.View
        key={index}
        style={[styles.place, gathering, { opacity: isLoading ? 0 : 1, transform: [{ translateX }] }]}
      >
        <Animated.View
          style={[
            styles.dot,
            colouring,
            {
              borderColor: isFilled ? (color ?? primary400) : emptyColor,
              backgroundColor: isFilled ? primary400 : emptyColor,
            },
            isFilled && popping,
          ]}
        />
      </Animated.View>
    );
  };

  return (
    <Animated.View style={[sharedLayoutStyles.row, styles.row, appearing]}>
      {Array.from({ length: PIN_LENGTH }, (_, index) => renderDot(index))}
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          sharedLayoutStyles.center,
          spinnerAppearing,
          { opacity: isLoading ? 1 : 0 },
        ]}
      >
        {isLoading && <ActivityIndicator size={24} color={primary400} />}
      </Animated.View>
    </Animated.View>
  );
}

const appearing = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDuration: 300,
} satisfies CSSAnimationProperties;
/**
 * Covers the background only; the border colour switches at once.
 */
const colouring: CSSTransitionProperties = { transitionProperty: 'backgroundColor', transitionDuration: 300 };
/**
 * Starts and ends at scale 1, so adding or removing it causes no jump.
 */
const popping = {
  animationName: {
    from: { transform: [{ scale: 1 }] },
    '50%': { transform: [{ scale: 1.3 }] },
    to: { transform: [{ scale: 1 }] },
  },
  animationDuration: 300,
} satisfies CSSAnimationProperties;
/**
 * The durations and delays pair up by position: the move takes 300 ms, and the fade runs from 100
 * to 250 ms, so the dots have vanished before they meet.
 */
const gathering: CSSTransitionProperties = {
  transitionProperty: ['transform', 'opacity'],
  transitionDuration: [300, 150],
  transitionDelay: [0, 100],
};
/**
 * The delay equals the duration of the move in `gathering`, so the spinner appears only after the
 * dots have gathered.
 */
const spinnerAppearing: CSSTransitionProperties = {
  transitionProperty: 'opacity',
  transitionDuration: 150,
  transitionDelay: 300,
};

const styles = StyleSheet.create({
  row: { marginTop: 24, marginBottom: 64 },
  place: { width: DOT_DISTANCE, alignItems: 'center' },
  // Filled dots have a border in `color`, because the lock screen's background is similar to `primary400`.
  dot: { width: DOT_SIZE, height: DOT_SIZE, borderRadius: DOT_SIZE / 2, borderWidth: 2 },
});
