/*
 * Renders a row with an icon, a text and a switch. The row holds no state: props it does not use
 * itself go to `ThemedSwitch`, and `value` is also read here to colour the icon. Only the switch
 * reacts to presses, not the text or the icon.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { type TextSize, type TextWeight, Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum, iconSizeMap } from '@/ui/kit/buttons/buttonLayoutStyles';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ThemedSwitch, type ThemedSwitchProps } from './ThemedSwitch';

/** The props of the switch, including its `ref`, are passed to it. */
export interface SwitcherWithIconProps extends ThemedSwitchProps {
  icon: IconGlyph;
  text: string;
  /** Shows a spinner instead of the icon. */
  isLoading?: boolean;
  /**
   * Replaces the colour in both states, so the icon then no longer shows whether the switch is on.
   */
  iconColor?: string;
  sizeVariant?: ButtonIconSizeEnum;
  /** Overrides `sizeVariant`. */
  iconSize?: TextSize;
  textSize?: TextSize;
  fontWeight?: TextWeight;
  textColorVariant?: TextColorName;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `sizeVariant` must stay before `iconSize`, whose default looks it up in `iconSizeMap`. The
 * spinner gets the same size as the icon, so the text does not shift when loading starts or ends.
 */
export function SwitcherWithIcon({
  icon,
  text,
  isLoading = false,
  iconColor,
  sizeVariant = ButtonIconSizeEnum.Medium,
  iconSize = iconSizeMap[sizeVariant],
  textSize,
  fontWeight,
  textColorVariant,
  textStyle,
  containerStyle,
  ...switchProps
}: SwitcherWithIconProps) {
  const themedStyles = useThemedStyles();
  const { primary400, secondary500 } = useAppTheme();
  const color = iconColor || (switchProps.value ? primary400 : secondary500);

  // The text names the switch for screen readers. The spread comes after that label, so an
  // `accessibilityLabel` from the caller wins.
  return (
    <View style={[themedStyles.surface, sharedLayoutStyles.rowCenter, styles.row, containerStyle]}>
      {isLoading ? (
        <ActivityIndicator size={iconSize} color={color} />
      ) : (
        <Typography icon={icon} size={iconSize} color={color} />
      )}
      <Typography
        keepsWords
        size={textSize}
        fontWeight={fontWeight}
        colorVariant={textColorVariant}
        style={[sharedLayoutStyles.flex, textStyle]}
      >
        {text}
      </Typography>
      <ThemedSwitch accessibilityLabel={text} {...switchProps} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: 12, padding: 16 } });
