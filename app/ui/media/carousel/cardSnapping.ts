import { Platform, StyleSheet, type ScrollViewProps, type ViewStyle } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';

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

/** Browsers use CSS scroll snapping. */
const snapInBrowser = (_cardWidth: number, cardSpacing: number): CardSnapping => ({
  listProps: { style: [styles.list, { scrollPaddingLeft: cardSpacing } as ViewStyle] },
  cardStyle: styles.card,
});

const styles = StyleSheet.create({
  list: { scrollSnapType: 'x mandatory', userSelect: 'none' } as ViewStyle,
  card: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
  tile: { scrollSnapAlign: 'start' } as ViewStyle,
});

/** Makes a horizontal list stop at whole cards and scroll one card at a time. */
export const getCardSnapping = Platform.OS === 'web' ? snapInBrowser : snapOnPhone;

/** The same for a row of small tiles inside the page's padding. One swipe may scroll past several tiles. */
export const getStripSnapping = (step: number, padding = layoutPadding): CardSnapping =>
  Platform.OS === 'web'
    ? { ...snapInBrowser(step, padding), cardStyle: styles.tile }
    : { listProps: { snapToInterval: step, decelerationRate: 'fast' } };
