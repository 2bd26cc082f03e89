/*
 * Floats a card over the map that grows from a square button to a text field, and then to a list
 * of matching points. `usePointSearch` supplies the search text and its matches; React state and
 * shared values decide the card's size and place, which one animated style applies. A press on a
 * result hands the point to the parent and shrinks the card to the field, so that the map shows
 * again. Focusing the field opens the list once more.
 */
import { useCallback, useState } from 'react';
import { type LayoutRectangle, type ListRenderItem, StyleSheet, View } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { screenWidth, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useKeyboardAnimation } from '@/ui/kit/keyboard/useKeyboardAnimation';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { usePointSearch } from './cityPoints';
import { NoPoints } from './NoPoints';
import { ShopTargetSearchInput } from './ShopTargetSearchInput';
import type { ShopPickupPoint } from '../../queries/deliveryQueries';

const BUTTON_SIDE = 48;
const BUTTON_MARGIN = 16;
/** Includes the margins of the field. */
const FIELD_CARD_HEIGHT = 66;

interface ShopTargetSearchButtonProps {
  /**
   * Layout of the map area, undefined before the first measurement. Its height limits the open
   * card.
   */
  mapContainerDimsSharedValue: SharedValue<LayoutRectangle | undefined>;
  onListItemPress: (point: ShopPickupPoint) => void;
}

/** A map button that expands to a search field, and further down to the keyboard to show results. */
export function ShopTargetSearchButton({
  mapContainerDimsSharedValue: mapLayout,
  onListItemPress,
}: ShopTargetSearchButtonProps) {
  const { arvel } = useLocale().translations;
  const { surface } = useThemedStyles();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { points, found, search, fieldProps } = usePointSearch();
  const hasSearch = !!search;
  // Turns true at the first press and is not set back, so the field stays until the component
  // unmounts.
  const [isInputShown, setIsInputShown] = useState(false);
  /** True after a tap on a result, until the field gets the focus again. */
  const isFired = useSharedValue(false);
  const { height: keyboardHeight } = useKeyboardAnimation();

  // 1 is the button and 0 the full-width field; values in between occur during the animation.
  const closed = useDerivedValue(() => withTiming<number>(isInputShown ? 0 : 1));
  // With a search text and a measured map, the card fills the map down to the keyboard: a map
  // height of 600 and a keyboard height of 250 give 350. Without a measured height, or after a
  // press on a result, it falls back to 66 for the field or 48 for the button.
  const height = useDerivedValue(() => {
    const mapHeight = mapLayout.get()?.height;
    if (hasSearch && mapHeight && !isFired.get()) return withTiming(mapHeight - keyboardHeight.get());
    return withTiming(isInputShown ? FIELD_CARD_HEIGHT : BUTTON_SIDE);
  });
  // On a screen 390 wide, the closed card has left 390 - 16 - 48 = 326 and right 16, which leaves
  // 48 for the button. Opened, all three offsets reach 0.
  const placeStyle = useAnimatedStyle(() => ({
    top: closed.get() * BUTTON_MARGIN,
    right: closed.get() * BUTTON_MARGIN,
    left: closed.get() * (screenWidth - BUTTON_MARGIN - BUTTON_SIDE),
    height: height.get(),
  }));

  const renderResult = useCallback<ListRenderItem<ShopPickupPoint>>(
    ({ item }) => (
      <StyledTouchableOpacity
        style={styles.result}
        onPress={() => {
          onListItemPress(item);
          isFired.set(true);
        }}
      >
        <Typography>{item.address}</Typography>
      </StyledTouchableOpacity>
    ),
    [isFired, onListItemPress],
  );

  return (
    <Animated.View testID="TARGET_SEARCH" style={[surface, styles.card, placeStyle]}>
      {isInputShown ? (
        <ShopTargetSearchInput {...fieldProps} autoFocus onFocus={() => isFired.set(false)} />
      ) : (
        <StyledTouchableOpacity
          accessibilityLabel={arvel.search}
          activeOpacity={0.3}
          hitSlop={UXTapZone}
          style={styles.button}
          onPress={() => setIsInputShown(true)}
        >
          <Typography icon={IconEnum.Search} size={24} />
        </StyledTouchableOpacity>
      )}
      {hasSearch && (
        <View style={styles.results}>
          <FlatList
            key={search}
            data={found}
            keyExtractor={({ id }) => String(id)}
            renderItem={renderResult}
            ListEmptyComponent={<NoPoints points={points} />}
            keyboardDismissMode="on-drag"
            contentContainerStyle={paddingBottomHorizontal}
          />
        </View>
      )}
    </Animated.View>
  );
}

/**
 * `results` gets the height left below the field. When the card shrinks to 66 nothing is left, and
 * the hidden overflow clips the list, which stays mounted.
 */
const styles = StyleSheet.create({
  card: { position: 'absolute', borderRadius: 12 },
  button: { width: BUTTON_SIDE, height: BUTTON_SIDE, alignItems: 'center', justifyContent: 'center' },
  results: { flex: 1, overflow: 'hidden' },
  result: { paddingVertical: 6 },
});
