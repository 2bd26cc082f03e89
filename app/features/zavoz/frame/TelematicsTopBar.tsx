/*
 * Lays out a header row: a back button if there is a screen to return to, the title, an optional
 * menu and whatever the caller adds at the right. The title takes the remaining width and is cut
 * to one line.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { MoreTooltip, type MoreTooltipOption } from '@/ui/kit/headers/MoreTooltip';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

interface TelematicsTopBarProps {
  title: string;
  titleStyles?: StyleProp<TextStyle>;
  tooltipOptions?: readonly MoreTooltipOption[];
  /** Rendered at the right end. */
  children?: ReactNode;
}

/**
 * `memo` compares props by reference, so an options array or children created inline by the parent
 * still cause a render each time.
 */
export const TelematicsTopBar = memo(function TelematicsTopBar({
  title,
  titleStyles,
  tooltipOptions = [],
  children,
}: TelematicsTopBarProps) {
  const { translations } = useLocale();
  const navigation = useNavigation();
  // An empty list counts as no menu, so callers can pass a filtered list without checking it.
  const hasMenu = tooltipOptions.length > 0;

  return (
    <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.paddingHorizontal, styles.bar]}>
      {navigation.canGoBack() && (
        <HeaderButton
          testID="BACK_BUTTON"
          accessibilityLabel={translations.common.back}
          icon={IconEnum.ChevronLeft}
          onPress={() => {
            // Asked again at press time, because the answer from the last render may be outdated:
            // a quick second tap can come when the first has already gone back.
            if (navigation.canGoBack()) navigation.goBack();
          }}
        />
      )}
      <Typography
        accessibilityRole="header"
        size={18}
        textAlign="center"
        numberOfLines={1}
        style={[sharedLayoutStyles.flex, !children && !hasMenu && styles.titleAlone, titleStyles]}
      >
        {title}
      </Typography>
      {hasMenu && (
        <MoreTooltip options={tooltipOptions}>
          <Typography icon={IconEnum.More} size={24} />
        </MoreTooltip>
      )}
      {children}
    </View>
  );
});

/**
 * `titleAlone` applies when neither a menu nor children follow the title. Its 29 equals a 24 wide
 * icon plus the `gap` of 5, which keeps the title from running to the right edge.
 */
const styles = StyleSheet.create({
  bar: { gap: 5, paddingVertical: 12 },
  titleAlone: { marginRight: 29 },
});
