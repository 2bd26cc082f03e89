import { memo, type Ref, useCallback, useEffect, useMemo, useRef } from 'react';
import {
  type FlatListProps,
  type LayoutChangeEvent,
  type ListRenderItemInfo,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
  type ViewToken,
} from 'react-native';
import Animated, { type AnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { layoutWidth } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { FlatList } from '@/ui/kit/lists/FlatList';

import { getCardSnapping } from './cardSnapping';
import type { DotColors } from './CarouselDot';
import { CarouselDots } from './CarouselDots';

const halfVisible = { itemVisiblePercentThreshold: 50 };

/**
 * A scroll that ends under another screen reports the position 0 in a browser, which then restores the true one
 * without an event. The list is told when it is measured again, or it would name a card that is not in view.
 */
function reportScrollPosition({ nativeEvent }: LayoutChangeEvent) {
  if (Platform.OS !== 'web') return;
  const list = (nativeEvent as { target?: HTMLElement }).target;
  if (list?.scrollLeft) list.dispatchEvent(new Event('scroll'));
}

/** Records learn their place in the list; texts stay as they are. */
export type CarouselItem<Item> = Item extends string ? Item : Item & { index: number };

export interface CarouselProps<Item extends string | object>
  extends
    Omit<
      FlatListProps<CarouselItem<Item>>,
      'data' | 'style' | 'contentContainerStyle' | 'horizontal' | 'onViewableItemsChanged'
    >,
    DotColors {
  ref?: Ref<FlatList<CarouselItem<Item>>>;
  data?: readonly Item[] | null;
  cardWidth?: number;
  /** Between the cards, before the first and after the last. */
  cardSpacing?: number;
  /** The card in view; may be told again. */
  onChange?: (index: number) => void;
  onPressItem?: (item: CarouselItem<Item>) => void;
  /** Names a card for screen readers when it holds no text. */
  getItemLabel?: (item: CarouselItem<Item>) => string;
  /** Leaves all presses to the content of the cards. */
  disabledGesture?: boolean;
  /** Dots below the cards, when there are several. */
  paginate?: boolean;
  withPagingMargin?: boolean;
  /** Cards as high as the list. */
  isFullscreen?: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<AnimatedStyle<ViewStyle>>;
  listStyle?: StyleProp<ViewStyle>;
  listContentContainer?: StyleProp<ViewStyle>;
}

function CardCarousel<Item extends string | object>({
  data,
  renderItem,
  cardWidth = layoutWidth,
  cardSpacing = 16,
  onChange,
  onPressItem,
  getItemLabel,
  disabledGesture = false,
  paginate = false,
  withPagingMargin,
  activeDotColor,
  dotColor,
  isFullscreen = false,
  itemContainerStyle,
  style,
  listStyle,
  listContentContainer,
  ...listProps
}: CarouselProps<Item>) {
  const items = useMemo(
    () =>
      (data ?? []).map((item, index) =>
        typeof item === 'string' ? item : { ...(item as object), index },
      ) as CarouselItem<Item>[],
    [data],
  );
  const currentIndex = useSharedValue(0);
  const snapping = getCardSnapping(cardWidth, cardSpacing);

  // The list does not let this function change.
  const latestOnChange = useRef(onChange);
  useEffect(() => {
    latestOnChange.current = onChange;
  });
  const handleViewableItems = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      // A browser sees no card while another screen covers this one, and does not look again afterwards.
      if (Platform.OS === 'web' && !viewableItems.length) return;
      const index = viewableItems[0]?.index ?? 0;
      currentIndex.set(index);
      latestOnChange.current?.(index);
    },
    [currentIndex],
  );

  const cardStyle = [
    styles.card,
    { width: cardWidth },
    isFullscreen && styles.fullHeight,
    snapping.cardStyle,
    itemContainerStyle,
  ];
  const renderCard = (info: ListRenderItemInfo<CarouselItem<Item>>) => {
    const content = renderItem?.(info);
    if (!onPressItem || disabledGesture) return <View style={cardStyle}>{content}</View>;
    return (
      <StyledTouchableOpacity
        accessibilityLabel={getItemLabel?.(info.item)}
        activeOpacity={1}
        style={cardStyle}
        onPress={() => onPressItem(info.item)}
      >
        {content}
      </StyledTouchableOpacity>
    );
  };

  return (
    <Animated.View style={style}>
      <FlatList
        horizontal
        bounces={false}
        overScrollMode="never"
        pinchGestureEnabled={false}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={halfVisible}
        {...snapping.listProps}
        {...listProps}
        contentContainerStyle={[{ paddingHorizontal: cardSpacing, gap: cardSpacing }, listContentContainer]}
        data={items}
        renderItem={renderCard}
        style={[snapping.listProps.style, listStyle]}
        onLayout={(event) => {
          listProps.onLayout?.(event);
          reportScrollPosition(event);
        }}
        onViewableItemsChanged={handleViewableItems}
      />
      {paginate && items.length > 1 && (
        <CarouselDots
          currentIndex={currentIndex}
          pagesAmount={items.length}
          withMargin={withPagingMargin}
          activeDotColor={activeDotColor}
          dotColor={dotColor}
        />
      )}
    </Animated.View>
  );
}

/** Cards side by side, one of them in view. */
export const Carousel = memo(CardCarousel) as typeof CardCarousel;

const styles = StyleSheet.create({ card: { borderRadius: 34 }, fullHeight: { height: '100%' } });
