import { StyleSheet } from 'react-native';
import Animated, {
  type CSSAnimationProperties,
  type CSSTransitionProperties,
  steps,
} from 'react-native-reanimated';

import { Typography } from '@/ui/kit/basics/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface CodeCellProps {
  /** "" while the cell is empty. */
  symbol: string;
  hasCursor: boolean;
  isLoading: boolean;
  isError: boolean;
  width: number;
}

export function CodeCell({ symbol, hasCursor, isLoading, isError, width }: CodeCellProps) {
  const { primary400, primary500, red300, secondary300 } = useAppTheme();
  const isHighlighted = hasCursor || !!symbol;
  const plainColor = isHighlighted ? primary500 : secondary300;

  const pulse = {
    animationName: { from: { borderColor: primary500 }, to: { borderColor: primary400 } },
    animationDuration: 1000,
    animationDirection: 'alternate',
    animationIterationCount: 'infinite',
  } satisfies CSSAnimationProperties;
  return (
    <Animated.View
      style={[
        styles.cell,
        settling,
        {
          width,
          borderBottomWidth: isHighlighted ? 3 : 1,
          borderColor: isError ? red300 : plainColor,
        },
        isLoading && !isError && pulse,
      ]}
    >
      {symbol ? (
        <Typography size={null} colorVariant={isError ? 'red300' : 'primary400'} style={styles.symbol}>
          {symbol}
        </Typography>
      ) : (
        hasCursor && <Animated.View style={[styles.cursor, { backgroundColor: primary400 }, blinking]} />
      )}
    </Animated.View>
  );
}

const settling = {
  transitionProperty: ['borderBottomWidth', 'borderColor'],
  transitionDuration: 300,
} satisfies CSSTransitionProperties;
const blinking = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: 1000,
  animationIterationCount: 'infinite',
  animationTimingFunction: steps(2, 'jump-none'),
} satisfies CSSAnimationProperties;

const styles = StyleSheet.create({
  cell: { height: 48, alignItems: 'center', justifyContent: 'center' },
  symbol: { fontSize: 32, lineHeight: 40 },
  cursor: { width: 2, height: 32 },
});
