/*
 * Draws one icon button per view and an underline that slides below the active one. It keeps no
 * state: a press only calls onChangeSection, and the highlight and the underline move when the
 * parent passes a new activeSection. They therefore also follow a swipe in the pager.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { screenWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ViewsEnum } from './ViewsEnum';

/**
 * Width of one tab, as there are two. A third view would need another divisor.
 */
const HALF = screenWidth / 2;

/**
 * The position in this array must equal the enum value, because the underline is placed by value
 * and the buttons by position.
 */
const views = [
  { view: ViewsEnum.Cards, icon: IconEnum.ViewCards, label: 'showAsCards' },
  { view: ViewsEnum.Rows, icon: IconEnum.ViewRows, label: 'showAsList' },
] as const;

interface CommunityViewTabsProps {
  activeSection: ViewsEnum;
  onChangeSection: (view: ViewsEnum) => void;
  style?: StyleProp<ViewStyle>;
}

export function CommunityViewTabs({ activeSection, onChangeSection, style }: CommunityViewTabsProps) {
  const { bgPrimaryText } = useThemedStyles();
  // With a screen width of 390, Cards gives 0 and Rows gives 195. A new activeSection animates the
  // underline from where it is.
  const sliding = useAnimatedStyle(
    () => ({ transform: [{ translateX: withTiming(activeSection * HALF) }] }),
    [activeSection],
  );

  return (
    <View style={[sharedLayoutStyles.row, style]}>
      {views.map(({ view, icon, label }) => (
        <StyledTouchableOpacity
          key={view}
          accessibilityLabel={localizedStrings.screenReader[label]}
          aria-selected={view === activeSection}
          style={styles.tab}
          onPress={() => onChangeSection(view)}
        >
          <Typography
            icon={icon}
            size={24}
            colorVariant={view === activeSection ? 'PrimaryText' : 'SecondaryText'}
          />
        </StyledTouchableOpacity>
      ))}
      <Animated.View style={[styles.underline, bgPrimaryText, sliding]} />
    </View>
  );
}

/**
 * The tabs share the row evenly, which matches HALF as long as the row is as wide as the screen.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', paddingVertical: 8 },
  underline: { position: 'absolute', left: 0, bottom: 0, width: HALF, height: 2 },
});
