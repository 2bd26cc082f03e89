/*
 * Pages through items sideways, one page width at a time, with a row of dots if there are several.
 * The list reports which items are visible; one stable handler passes the report to the caller and
 * writes the first visible index to a shared value. Each dot compares its own index with that
 * value inside an animated style, which is how the active dot changes outside React.
 */
import { type Ref, useCallback, useEffect, useRef } from 'react';
import { type FlatListProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { screenWidth } from '@/services/constants/layout';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { getCardSnapping } from '@/ui/media/carousel/cardSnapping';
import type { ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const DOT_SIZE = 6;
const ACTIVE_DOT_WIDTH = 24;

/**
 * An item counts as visible when half of it is on screen, so the dots switch about halfway through
 * a swipe. The object lives outside the component because FlatList doesn't support changing it
 * between renders.
 */
const carouselViewabilityConfig = { itemVisiblePercentThreshold: 50, waitForInteraction: false };

type ViewabilityHandler<Item> = NonNullable<FlatListProps<Item>['onViewableItemsChanged']>;

export interface CarouselProps<Item> extends Omit<FlatListProps<Item>, 'data'> {
  ref?: Ref<FlatList<Item>>;
  data: readonly Item[];
  /** Page width; by default the screen width. */
  snapToInterval?: number;
  isPaginationHidden?: boolean;
  /** Places the dots below the pages instead of over them. */
  relativePaginationVariant?: boolean;
  paginationColorVariant?: ThemedViewStyleName;
  containerStyle?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
  paginationItemStyle?: StyleProp<ViewStyle>;
}

/** All pages are as high as the highest. A swipe moves the dots without a re-render. */
export function Carousel<Item>({
  renderItem,
  snapToInterval: pageWidth = screenWidth,
  onViewableItemsChanged,
  isPaginationHidden = false,
  relativePaginationVariant = false,
  paginationColorVariant,
  containerStyle,
  paginationStyle,
  paginationItemStyle,
  style,
  ...listProps
}: CarouselProps<Item>) {
  const { data, initialScrollIndex } = listProps;
  // With an initial index of 2, the third dot is already wide before the list reports a page.
  const activeIndexSharedValue = useSharedValue(initialScrollIndex ?? 0);
  const snapping = getCardSnapping(pageWidth, 0);

  // FlatList throws when `onViewableItemsChanged` changes, so a ref holds the latest handler.
  const latestHandler = useRef(onViewableItemsChanged);
  // There is no dependency list on purpose: the ref is renewed after every render, so the stable
  // handler below calls the caller's newest function.
  useEffect(() => {
    latestHandler.current = onViewableItemsChanged;
  });
  const handleViewableItems = useCallback<ViewabilityHandler<Item>>(
    (change) => {
      latestHandler.current?.(change);
      // If a report has no visible item, the first dot becomes active.
      activeIndexSharedValue.set(change.viewableItems[0]?.index ?? 0);
    },
    [activeIndexSharedValue],
  );

  // The order of props matters. Snapping props and then the caller's props may replace the ones
  // above them, but `renderItem`, `style` and the visibility handler come last and win. The page
  // layout is computed, not measured: at a width of 360, page 3 starts at 1080, so the list can
  // open at any index.
  return (
    <View style={containerStyle}>
      <FlatList
        horizontal
        disableScrollViewPanResponder
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={carouselViewabilityConfig}
        getItemLayout={(_, index) => ({ index, length: pageWidth, offset: pageWidth * index })}
        {...snapping.listProps}
        {...listProps}
        renderItem={(info) => (
          <View style={[{ width: pageWidth }, snapping.cardStyle]}>{renderItem?.(info)}</View>
        )}
        style={[snapping.listProps.style, style]}
        onViewableItemsChanged={handleViewableItems}
      />
      {data.length > 1 && !isPaginationHidden && (
        <View
          aria-hidden
          style={[
            carouselStyles.dots,
            relativePaginationVariant
              ? carouselStyles.relativePaginationContainer
              : carouselStyles.absolutePaginationContainer,
            pointerEventsStyles.none,
            paginationStyle,
          ]}
        >
          {data.map((_, index) => (
            <CarouselPaginationItem
              key={index}
              index={index}
              activeIndexSharedValue={activeIndexSharedValue}
              backgroundColorVariant={paginationColorVariant}
              style={paginationItemStyle}
            />
          ))}
        </View>
      )}
    </View>
  );
}

interface CarouselPaginationItemProps {
  index: number;
  /**
   * Pass the shared value itself, not its number, or the dots would change only on a render.
   */
  activeIndexSharedValue: SharedValue<number>;
  backgroundColorVariant?: ThemedViewStyleName;
  style?: StyleProp<ViewStyle>;
}

function CarouselPaginationItem({
  index,
  activeIndexSharedValue,
  backgroundColorVariant = 'commonBackground',
  style,
}: CarouselPaginationItemProps) {
  const themedStyles = useThemedStyles();
  // Runs again when the active index changes. One dot shrinks from 24 to 6 while another grows
  // from 6 to 24, so the row keeps its width: three dots with two gaps of 4 take 44 before and
  // after.
  const activeStyle = useAnimatedStyle(() => {
    const isActive = activeIndexSharedValue.get() === index;
    return {
      opacity: withTiming(isActive ? 1 : 0.4),
      width: withTiming(isActive ? ACTIVE_DOT_WIDTH : DOT_SIZE),
    };
  });
  return (
    <Animated.View style={[carouselStyles.dot, themedStyles[backgroundColorVariant], activeStyle, style]} />
  );
}

const carouselStyles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 4 },
  absolutePaginationContainer: { position: 'absolute', left: 0, right: 0, bottom: 16 },
  relativePaginationContainer: { marginTop: 8 },
  dot: { height: DOT_SIZE, borderRadius: DOT_SIZE / 2 },
});
