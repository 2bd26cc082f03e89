import type { MouseEvent } from 'react';
import { Platform, StyleSheet, type ScrollViewProps, type ViewStyle } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

import { dragByMouse } from './dragByMouse';

interface CardSnapping {
  listProps: ScrollViewProps;
  cardStyle?: ViewStyle;
}

const snapOnPhone = (cardWidth: number, cardSpacing: number): CardSnapping => ({
  listProps: {
    pagingEnabled: true,
    snapToInterval: cardWidth + cardSpacing,
    disableIntervalMomentum: true,
    decelerationRate: 'fast',
  },
});

/** Browsers snap by styles of their own. They scroll by touch and wheel, but not by a dragging mouse. */
const snapInBrowser = (cardWidth: number, cardSpacing: number): CardSnapping => ({
  listProps: {
    style: [styles.list, { scrollPaddingLeft: cardSpacing }],
    onMouseDown: (event: MouseEvent<HTMLElement>) =>
      dragByMouse(event.nativeEvent, event.currentTarget, cardWidth + cardSpacing),
  } as ScrollViewProps,
  cardStyle: styles.card,
});

const styles = StyleSheet.create({
  list: { scrollSnapType: 'x mandatory', userSelect: 'none' } as ViewStyle,
  card: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
  tile: { scrollSnapAlign: 'start' } as ViewStyle,
});

/** Lets a horizontal list come to rest at whole cards only, one card further at most. */
export const getCardSnapping = Platform.OS === 'web' ? snapInBrowser : snapOnPhone;

/** The same for a strip of small tiles inside the page's padding, of which a fling may pass several. */
export const getStripSnapping = (step: number, padding = layoutPadding): CardSnapping =>
  Platform.OS === 'web'
    ? { ...snapInBrowser(step - padding, padding), cardStyle: styles.tile }
    : { listProps: { snapToInterval: step, decelerationRate: 'fast' } };
