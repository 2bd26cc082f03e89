/*
 * Renders a heading with an optional link above a horizontal list of cards of equal width. The
 * card width and the gap together determine the snapping, the padding and the position of each
 * card, so they have to match what is really drawn. Without items the whole strip disappears,
 * heading included.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface ShopStripProps<Item> {
  heading: string;
  /**
   * Undefined, as before the data arrive, is treated like an empty list.
   */
  items: readonly Item[] | undefined;
  itemWidth: number;
  /** A gap also adds the page's horizontal padding. */
  gap?: number;
  /**
   * The element should be as wide as `itemWidth`, because the list calculates positions from that
   * number and doesn't measure the cards.
   */
  renderItem: (item: Item) => ReactElement;
  moreTestID?: string;
  /**
   * Without this handler the link is not rendered and `moreTestID` has no effect.
   */
  onMore?: () => void;
}

export function ShopStrip<Item extends { id: string }>(props: ShopStripProps<Item>) {
  const { heading, items, itemWidth, gap = 0, renderItem, moreTestID, onMore } = props;
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  // This return must stay below the hooks, since React requires the same hooks in each render.
  if (!items?.length) return null;
  // The distance between the starts of two neighbouring cards. With a width of 166 and a gap of 12
  // the step is 178, so the card at index 2 gets the offset 356.
  const step = itemWidth + gap;
  const padding = gap > 0 ? layoutPadding : 0;
  // `listProps` brings its own `style`. The list sets `style` after spreading these props, so it
  // has to merge that one in again or it would be lost.
  const { listProps, cardStyle } = getStripSnapping(step, padding);
  return (
    <View style={[sharedLayoutStyles.gap12, sharedLayoutStyles.mt8]}>
      <View style={[sharedLayoutStyles.rowCenter, styles.head, secondary300BC]}>
        <Typography size={20} accessibilityRole="header" style={sharedLayoutStyles.flex}>
          {heading}
        </Typography>
        {onMore && (
          <StyledTouchableOpacity
            testID={moreTestID}
            hitSlop={UXTapZone}
            style={sharedLayoutStyles.rowCenter}
            onPress={onMore}
          >
            <Typography size={14} colorVariant="primary400">
              {common.even}
            </Typography>
            <Typography icon={IconEnum.ChevronRight} size={16} colorVariant="primary400" />
          </StyledTouchableOpacity>
        )}
      </View>
      <FlatList
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        {...listProps}
        initialNumToRender={3}
        style={[listProps.style, sharedLayoutStyles.forceFullWidth]}
        contentContainerStyle={{ gap, paddingHorizontal: padding }}
        data={items}
        getItemLayout={(_, index) => ({ length: itemWidth, offset: step * index, index })}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <View style={cardStyle}>{renderItem(item)}</View>}
      />
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: 8, paddingBottom: 8, borderBottomWidth: 1 } });
