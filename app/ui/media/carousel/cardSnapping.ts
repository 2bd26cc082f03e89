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

/** Browsers snap by styles of their own. */
const snapInBrowser = (_cardWidth: number, cardSpacing: number): CardSnapping => ({
  listProps: { style: [styles.list, { scrollPaddingLeft: cardSpacing } as ViewStyle] },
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
    ? { ...snapInBrowser(step, padding), cardStyle: styles.tile }
    : { listProps: { snapToInterval: step, decelerationRate: 'fast' } };
