import { type ReactElement, useState } from 'react';
import { type Insets, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { getButtonTheme } from './typographicButtonTheme';

export interface TypographicButtonProps {
  size?: 's' | 'm' | 'l';
  variant?: 'primary' | 'secondary';
  color?: 'blue' | 'black';
  /** Icons are above and below the label, unless `style` sets a row. */
  iconLeft?: IconGlyph;
  iconRight?: IconGlyph;
  iconColor?: string;
  textColorVariant?: TextColorName;
  isDisabled?: boolean;
  /** Shows a spinner instead of the label and ignores taps. */
  isLoading?: boolean;
  onClick?: () => void;
  /** For buttons that are lower than a finger. */
  hitSlop?: Insets;
  /** Required when the children are not a text. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: string | ReactElement | null;
}

const GLYPH_SIZE = 24;

const labelFonts = {
  s: { size: 14, fontWeight: 500 },
  m: { size: 16, fontWeight: 500 },
  l: { size: 18, fontWeight: 600 },
} as const;

/** The older button with a text, with less rounded corners. Elsewhere `ButtonWithText` is used. */
export function TypographicButton({
  size = 'm',
  variant = 'primary',
  color = 'blue',
  isDisabled = false,
  isLoading = false,
  accessibilityLabel,
  style,
  testID,
  hitSlop,
  children,
  onClick,
  ...content
}: TypographicButtonProps) {
  const theme = useAppTheme();
  const [isPressed, setIsPressed] = useState(false);
  // React Native does not call `onPressOut` for a button that is disabled while held.
  if (isDisabled && isPressed) setIsPressed(false);

  const state = isDisabled ? 'disabled' : isPressed ? 'pressed' : 'default';
  const { borderColor, backgroundColor, ...colors } = getButtonTheme(theme)[variant][color][state];

  const renderGlyph = (icon?: IconGlyph) =>
    icon && (
      <View style={styles.glyph}>
        <Typography icon={icon} size={GLYPH_SIZE} color={content.iconColor || colors.color} />
      </View>
    );

  const renderLabel = () => {
    if (!children) return null;
    if (isLoading) return <ActivityIndicator size={GLYPH_SIZE} color={colors.color} />;
    if (typeof children !== 'string') return children;
    return (
      <Typography
        {...labelFonts[size]}
        textAlign="center"
        colorVariant={content.textColorVariant ?? colors.textColor}
      >
        {children}
      </Typography>
    );
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? (typeof children === 'string' ? children : undefined)}
      aria-busy={isLoading}
      disabled={isDisabled}
      hitSlop={hitSlop}
      testID={testID}
      style={[
        sharedLayoutStyles.center,
        styles.container,
        size === 's' && styles.small,
        { borderColor, backgroundColor },
        style,
      ]}
      onPress={() => {
        // The phone calls `onPress` for a tap that began before the button was disabled.
        if (!isDisabled && !isLoading) onClick?.();
      }}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      {renderGlyph(content.iconLeft)}
      {renderLabel()}
      {renderGlyph(content.iconRight)}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  container: { minHeight: 56, borderWidth: 1, borderRadius: 8, paddingVertical: 4, paddingHorizontal: 16 },
  small: { minHeight: 48 },
  glyph: { marginHorizontal: 12, alignItems: 'center', justifyContent: 'center' },
});
