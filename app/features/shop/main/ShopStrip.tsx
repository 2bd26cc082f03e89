import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface ShopStripProps<Item> {
  heading: string;
  items: readonly Item[] | undefined;
  itemWidth: number;
  /** With a gap, the strip keeps the page's padding too. */
  gap?: number;
  renderItem: (item: Item) => ReactElement;
  moreTestID?: string;
  onMore?: () => void;
}

/** A section of the shop window; nothing while it has no items. */
export function ShopStrip<Item extends { id: string }>(props: ShopStripProps<Item>) {
  const { heading, items, itemWidth, gap = 0, renderItem, moreTestID, onMore } = props;
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  if (!items?.length) return null;
  const step = itemWidth + gap;
  return (
    <View style={sharedLayoutStyles.gap12}>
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
        decelerationRate="fast"
        snapToInterval={step}
        initialNumToRender={3}
        style={sharedLayoutStyles.forceFullWidth}
        contentContainerStyle={gap > 0 && { gap, paddingHorizontal: layoutPadding }}
        data={items}
        getItemLayout={(_, index) => ({ length: itemWidth, offset: step * index, index })}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => renderItem(item)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: 8, paddingBottom: 8, borderBottomWidth: 1 } });
