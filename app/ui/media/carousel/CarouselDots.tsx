/*
 * Lays out a centred row of dots that wraps when it is full. All dots read the same shared value,
 * so turning a page does not render the row again.
 */
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { CarouselDot, type DotColors } from './CarouselDot';

export interface CarouselDotsProps extends DotColors {
  currentIndex: SharedValue<number>;
  pagesAmount: number;
  withMargin?: boolean;
}

export function CarouselDots({
  currentIndex,
  pagesAmount,
  withMargin = true,
  ...dotColors
}: CarouselDotsProps) {
  // Dots are numbered from 0, as the shared index must be: three pages give 0 to 2.
  return (
    <View aria-hidden style={[styles.row, withMargin && sharedLayoutStyles.mt16]}>
      {Array.from({ length: pagesAmount }, (_, index) => (
        <CarouselDot key={index} index={index} currentActiveIndex={currentIndex} {...dotColors} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
