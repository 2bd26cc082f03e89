/*
 * Lays out a row with a back button, a one-line title and, on the right, either a button or an
 * empty view that balances the back button. Children are placed after the title and before the
 * right button. The props of the right button are gathered by the rest parameter and stay one
 * object, so that a single check of the icon decides between the two cases.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { MAX_TITLE_SCALE } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { type TextSize, type TextWeight, Typography } from '@/ui/kit/basics/Typography';
import type { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { HEADER_BUTTON_DIM, HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { type IconGlyph, IconEnum } from '@/ui/theme/icons';

/**
 * An icon requires a label, because the button shows no text and a screen reader needs something
 * to announce.
 */
type RightButtonProps =
  | { rightButtonIcon?: undefined }
  | {
      rightButtonIcon: IconGlyph;
      rightButtonLabel: string;
      rightButtonStyleVariant?: ButtonStyleVariantEnum;
      rightButtonStyle?: StyleProp<ViewStyle>;
      onRightButtonPress?: () => void;
    };

/**
 * Must stay a type alias: an interface cannot extend the union in `RightButtonProps`.
 */
export type HeaderWithBackButtonProps = PropsWithChildren<{
  text?: string;
  fontWeight?: TextWeight;
  size?: TextSize;
  textStyle?: StyleProp<TextStyle>;
  backButtonStyleVariant?: ButtonStyleVariantEnum;
  containerStyle?: StyleProp<ViewStyle>;
  /** For headers above content that needs the touches around the buttons. */
  pointerEvents?: ViewProps['pointerEvents'];
}> &
  RightButtonProps;

/** The header of pushed screens: back button, centred title, right button. */
export function HeaderWithBackButton({
  text,
  fontWeight = 600,
  size = 18,
  textStyle,
  backButtonStyleVariant,
  containerStyle,
  pointerEvents,
  children,
  ...rightButton
}: HeaderWithBackButtonProps) {
  const { translations } = useLocale();
  const navigation = useNavigation();
  const { headerEdge } = useSafeAreaStyles();
  // The conditions below that use this constant also narrow `rightButton` to the variant with an
  // icon and a label. Destructuring the icon into a variable of its own would lose that link.
  const hasRightButton = rightButton.rightButtonIcon !== undefined;

  return (
    <View
      style={[
        sharedLayoutStyles.rowCenter,
        sharedLayoutStyles.paddingHorizontal,
        styles.header,
        headerEdge,
        pointerEvents && pointerEventsStyles[pointerEvents],
        containerStyle,
      ]}
    >
      <HeaderButton
        testID="BACK_BUTTON"
        accessibilityLabel={translations.common.back}
        icon={IconEnum.ChevronLeft}
        styleVariant={backButtonStyleVariant}
        onPress={() => {
          // A screen that was opened directly, for example by a deep link, may have nothing to go
          // back to. The button then does nothing.
          if (navigation.canGoBack()) navigation.goBack();
        }}
      />
      <Typography
        size={size}
        fontWeight={fontWeight}
        textAlign="center"
        numberOfLines={1}
        maxFontSizeMultiplier={MAX_TITLE_SCALE}
        accessibilityRole="header"
        disabled={!!pointerEvents}
        style={[styles.title, textStyle]}
      >
        {text}
      </Typography>
      {!hasRightButton && <View style={styles.counterweight} />}
      {children}
      {hasRightButton && (
        <HeaderButton
          accessibilityLabel={rightButton.rightButtonLabel}
          icon={rightButton.rightButtonIcon}
          styleVariant={rightButton.rightButtonStyleVariant}
          style={rightButton.rightButtonStyle}
          onPress={rightButton.onRightButtonPress}
        />
      )}
    </View>
  );
}

/**
 * Missing space is shared out in proportion to shrink factor times width, so with 1e6 against 1
 * the counterweight gives way first. If the title needs 20 more than there is, the counterweight
 * narrows by almost 20 and the title keeps nearly its full width.
 */
const styles = StyleSheet.create({
  header: { gap: 12, marginBottom: 12, zIndex: 100 },
  title: { flexGrow: 1, flexShrink: 1 },
  /** Keeps the title centred, but shrinks before a long title is truncated. */
  counterweight: { width: HEADER_BUTTON_DIM, flexShrink: 1e6 },
});
