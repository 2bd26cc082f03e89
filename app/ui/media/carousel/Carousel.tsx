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
 * Browser: a list whose scrolling ends below another screen reports the position 0. The browser then restores the
 * real position without an event, so this sends one; otherwise `onChange` would report a wrong card.
 */
function reportScrollPosition({ nativeEvent }: LayoutChangeEvent) {
  if (Platform.OS !== 'web') return;
  const list = (nativeEvent as { target?: HTMLElement }).target;
  if (list?.scrollLeft) list.dispatchEvent(new Event('scroll'));
}

/** Objects get their index in the list; strings stay as they are. */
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
  /** The space between the cards, before the first and after the last one. */
  cardSpacing?: number;
  /** Called with the visible card, maybe several times with the same one. */
  onChange?: (index: number) => void;
  onPressItem?: (item: CarouselItem<Item>) => void;
  /** The screen reader label of a card without text. */
  getItemLabel?: (item: CarouselItem<Item>) => string;
  /** Taps reach the content of the cards instead of `onPressItem`. */
  disabledGesture?: boolean;
  /** Shows dots below the cards if there are several. */
  paginate?: boolean;
  withPagingMargin?: boolean;
  /** The cards are as high as the list. */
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

  // FlatList does not allow this callback to change.
  const latestOnChange = useRef(onChange);
  useEffect(() => {
    latestOnChange.current = onChange;
  });
  const handleViewableItems = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken[] }) => {
      // In the browser, a list below another screen reports that no card is visible, and nothing when it is
      // uncovered.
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

/** A horizontal list that shows one card at a time. */
export const Carousel = memo(CardCarousel) as typeof CardCarousel;

const styles = StyleSheet.create({ card: { borderRadius: 34 }, fullHeight: { height: '100%' } });
