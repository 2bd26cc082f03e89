/*
 * Shows a dealer's promotions as a horizontal strip of cards with snapping. `QueryView` gets the
 * views for loading, failure and an empty result, and passes the loaded promotions to the function
 * that renders the list. Card width and gap form one step, which serves both the snapping and the
 * list layout, so the two agree. The title and the children stand outside `QueryView` and do not
 * depend on its state.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { LSMarketingAction } from '@/api/garage/dealerRecords';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import type { ReadableQuery } from '@/services/query/useQueryState';
import { type TextWeight, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { IconEnum } from '@/ui/theme/icons';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';
import type { ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  CARD_HEIGHT,
  CARD_PROMOTION_WIDTH,
  dealerPromotionItemStyles,
  FavoriteDealerPromotionItem,
} from './FavoriteDealerPromotionItem';

/**
 * Also the gap in `styles.cards`. The offsets given to the list are right only while both use the
 * same value.
 */
const GAP = 12;
/**
 * The distance from the start of one card to the start of the next. For index 2, `getItemLayout`
 * gives an offset of two card widths plus 24.
 */
const STEP = CARD_PROMOTION_WIDTH + GAP;
/**
 * Computed once for the module. The two parts belong together: `listProps` goes to the list and
 * `cardStyle` to each card, both for the same step.
 */
const { listProps, cardStyle } = getStripSnapping(STEP);

interface DealerPromoCarouselProps {
  brand: BrandConfigEnum;
  dealerId: number | undefined;
  promotions: ReadableQuery<LSMarketingAction[]>;
  skeletonBaseColorVariant?: ThemedViewStyleName;
  titleWeight?: TextWeight;
  wrapperStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after `cardStyle`, so it wins where both set the same property.
   */
  itemContainerStyle?: StyleProp<ViewStyle>;
  /** Rendered below the list. */
  children?: ReactNode;
}

/** Needs the full width of the screen: it adds the horizontal padding itself. */
export function DealerPromoCarousel({
  brand,
  dealerId,
  promotions,
  skeletonBaseColorVariant = 'secondary200BG',
  titleWeight,
  wrapperStyle,
  itemContainerStyle,
  children,
}: DealerPromoCarouselProps) {
  const { myGarage } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  // Shared by the failure and the empty state. Both take `CARD_HEIGHT`, which keeps the strip at
  // the height of a card when there are none.
  const frame = [styles.frame, secondary300BC];

  // The key of a card falls back from `ActionId` to `Descr` and then to the index, so a promotion
  // with neither still gets one.
  return (
    <View style={[sharedLayoutStyles.gap16, wrapperStyle]}>
      <Typography
        size={20}
        fontWeight={titleWeight}
        accessibilityRole="header"
        style={sharedLayoutStyles.paddingHorizontal}
      >
        {myGarage.promotionsDealer}
      </Typography>
      <QueryView
        isCompact
        query={promotions}
        failureStyle={frame}
        loading={
          <View style={[styles.cards, styles.skeletons]}>
            <Empty
              isLoading
              isSkeletonMode
              skeletonItemCount={3}
              skeletonBaseColorVariant={skeletonBaseColorVariant}
              skeletonContainerStyle={dealerPromotionItemStyles.card}
            />
          </View>
        }
        empty={
          <Empty
            containerStyle={frame}
            icon={IconEnum.Sadface}
            iconSize={80}
            text={myGarage.emptyDealerPromos}
            textColorVariant="SecondaryText"
          />
        }
      >
        {(list) => (
          <FlatList
            {...listProps}
            horizontal
            bounces={false}
            overScrollMode="never"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.cards}
            data={list}
            getItemLayout={(_, index) => ({ length: CARD_PROMOTION_WIDTH, offset: STEP * index, index })}
            keyExtractor={({ ActionId, Descr }, index) => String(ActionId || Descr || index)}
            renderItem={({ item }) => (
              <FavoriteDealerPromotionItem
                brand={brand}
                dealerId={dealerId}
                item={item}
                containerStyle={[cardStyle, itemContainerStyle]}
              />
            )}
          />
        )}
      </QueryView>
      {children}
    </View>
  );
}

/**
 * The skeletons sit in a plain view, so they need the row direction that the list gets from
 * `horizontal`. `overflow` cuts off what does not fit the width.
 */
const styles = StyleSheet.create({
  cards: { gap: GAP, paddingHorizontal: layoutPadding },
  skeletons: { flexDirection: 'row', overflow: 'hidden' },
  frame: { height: CARD_HEIGHT, marginHorizontal: layoutPadding, borderWidth: 1, borderRadius: 16 },
});
