import { NavigationContainerRefContext, NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useEffect, useReducer } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { MAX_TITLE_SCALE, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { Container } from './Container';
import { sharedLayoutStyles } from './sharedLayoutStyles';

const ARROW_SIZE = 24;
const GAP = 10;

export type TopBarProps = PropsWithChildren<{
  title?: string;
  titleNumberOfLines?: number;
  isBackHidden?: boolean;
  /** Goes back one screen by default. */
  onBackClick?: () => void;
  iconColorVariant?: TextColorName;
  titleStyle?: StyleProp<TextStyle>;
  rightContentStyle?: StyleProp<ViewStyle>;
  backButtonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}>;

/** A back arrow, a centred title and a right slot for the children. */
export function TopBar({
  title,
  titleNumberOfLines = 1,
  isBackHidden = false,
  onBackClick,
  iconColorVariant = 'PrimaryText',
  titleStyle,
  rightContentStyle,
  backButtonStyle,
  style,
  children,
}: TopBarProps) {
  const { translations } = useLocale();
  // Not `useNavigation`, which throws when a screen is rendered outside of any navigator.
  const screenNavigation = useContext(NavigationContext);
  const rootNavigation = useContext(NavigationContainerRefContext);
  const navigation = screenNavigation ?? rootNavigation;

  // Re-renders on focus: a screen that was below another one may now be the first, with nothing to go back to.
  const [, rerender] = useReducer((count: number) => count + 1, 0);
  useEffect(() => screenNavigation?.addListener('focus', rerender), [screenNavigation]);

  return (
    <Container isFlex={false}>
      <View
        style={[
          sharedLayoutStyles.rowCenterBetween,
          styles.bar,
          titleNumberOfLines > 1 && styles.highBar,
          style,
        ]}
      >
        {!isBackHidden && navigation?.canGoBack() && (
          <StyledTouchableOpacity
            testID="BACK_BUTTON"
            accessibilityLabel={translations.common.back}
            hitSlop={UXTapZone}
            style={[styles.backButton, backButtonStyle]}
            onPress={() => (onBackClick ? onBackClick() : navigation.goBack())}
          >
            <Typography icon={IconEnum.ArrowLeft} size={ARROW_SIZE} colorVariant={iconColorVariant} />
          </StyledTouchableOpacity>
        )}
        {!!title && (
          <Typography
            size={18}
            textAlign="center"
            numberOfLines={titleNumberOfLines}
            maxFontSizeMultiplier={MAX_TITLE_SCALE}
            accessibilityRole="header"
            style={[styles.title, titleStyle]}
          >
            {title}
          </Typography>
        )}
        <View style={rightContentStyle}>{children}</View>
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({
  // As high as the arrow, so that screens with and without it start at the same position.
  bar: { width: '100%', minHeight: ARROW_SIZE, marginVertical: 12, gap: GAP, zIndex: 100 },
  // The title has an absolute position and cannot increase the height of the bar.
  highBar: { minHeight: 2 * ARROW_SIZE },
  backButton: { zIndex: 10 },
  // Space for the arrow on both sides, to keep the title centred.
  title: { position: 'absolute', left: 0, right: 0, marginHorizontal: ARROW_SIZE + GAP },
});
