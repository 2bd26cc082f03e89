/*
 * Draws the two tabs, map and list, with a thin line under the chosen one. The parent owns the
 * choice in `isMapShown`; a derived position between 0 and 1 follows it and drives both the line
 * and the text colours, so they move in step. On the details of a single point, the map tab leaves
 * that screen instead of switching the parent's state.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

import { useRouteParams } from '@/navigation/useAppNavigation';
import { layoutPadding, layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useReturnToPoints } from './returnToPoints';

interface ShopTargetTabSwitcherProps {
  isMapShown: boolean;
  setIsMapShown: (isShown: boolean) => void;
}

export function ShopTargetTabSwitcher({ isMapShown, setIsMapShown }: ShopTargetTabSwitcherProps) {
  const { onMap, byList } = useLocale().translations.shop.createOrder;
  const { primary300BG, secondary400BG } = useThemedStyles();
  // The same route serves the choice of all points and the details of one; a `target` parameter
  // marks the details.
  const isDetails = !!useRouteParams('ShopOrderTargetConfig')?.target;
  const returnToPoints = useReturnToPoints();

  const position = useDerivedValue(() => withTiming<number>(isMapShown ? 0 : 1));
  // The line is half as wide as the switcher, so position 1 must move it by half of `layoutWidth`:
  // a width of 360 gives 180.
  const thumbStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: (position.get() * layoutWidth) / 2 }],
  }));
  // From the details, the map belongs to the screen below. `returnToPoints` stores the request for
  // its map tab before it goes back.
  const showMap = () => (isDetails ? returnToPoints({ toMap: true }) : setIsMapShown(true));

  return (
    <View style={styles.switcher}>
      <View style={sharedLayoutStyles.row}>
        <Tab text={onMap} index={0} position={position} isShown={isMapShown} onPress={showMap} />
        <Tab
          text={byList}
          index={1}
          position={position}
          isShown={!isMapShown}
          onPress={() => setIsMapShown(false)}
        />
      </View>
      <View style={secondary400BG}>
        <Animated.View style={[styles.thumb, primary300BG, thumbStyle]} />
      </View>
    </View>
  );
}

interface TabProps {
  text: string;
  /**
   * Place of this tab in the row, on the same scale as `position`: 0 or 1.
   */
  index: number;
  /** Position of the thumb: 0 is the first tab, 1 the second. */
  position: Readonly<SharedValue<number>>;
  /**
   * Only tells accessibility services which tab is selected. The colour follows `position`.
   */
  isShown: boolean;
  onPress: () => void;
}

function Tab({ text, index, position, isShown, onPress }: TabProps) {
  const { PrimaryText, SecondaryText } = useAppTheme();
  // The distance from the line to this tab picks the colour: 0 is primary, 1 secondary. At
  // position 0.25 the first tab is a quarter of the way to secondary and the second three
  // quarters.
  const colorStyle = useAnimatedStyle(() => ({
    color: interpolateColor(Math.abs(position.get() - index), [0, 1], [PrimaryText, SecondaryText]),
  }));
  return (
    <StyledTouchableOpacity activeOpacity={0.4} aria-selected={isShown} style={styles.tab} onPress={onPress}>
      <Typography isReanimated size={18} textAlign="center" style={colorStyle}>
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  switcher: { marginHorizontal: layoutPadding },
  tab: { flex: 1, paddingTop: 10, paddingBottom: 6 },
  thumb: { width: '50%', height: 1 },
});
