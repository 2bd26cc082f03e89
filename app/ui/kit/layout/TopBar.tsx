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

/** Back arrow, centred title and a right slot for the children. */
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
  // Read without `useNavigation`, which throws where a screen is drawn outside of any navigator.
  const screenNavigation = useContext(NavigationContext);
  const rootNavigation = useContext(NavigationContainerRefContext);
  const navigation = screenNavigation ?? rootNavigation;

  // A screen drawn under another one could go back then; once on top again it may be the first.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => screenNavigation?.addListener('focus', redraw), [screenNavigation]);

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
  // As high as the arrow, so that screens with and without it begin at the same place.
  bar: { width: '100%', minHeight: ARROW_SIZE, marginVertical: 12, gap: GAP, zIndex: 100 },
  // The title lies over the bar and cannot stretch it.
  highBar: { minHeight: 2 * ARROW_SIZE },
  backButton: { zIndex: 10 },
  // Leaves the room of the arrow, on both sides to stay centred.
  title: { position: 'absolute', left: 0, right: 0, marginHorizontal: ARROW_SIZE + GAP },
});
