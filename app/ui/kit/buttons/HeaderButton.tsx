/*
 * Builds a fixed-size square button from the general `Button`, with an optional icon followed by
 * optional children. The icon colour comes from the shared icon colour map, by variant and
 * disabled state, unless the caller sets one.
 */
import { StyleSheet } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { Button, type ButtonProps } from './Button';
import { ButtonStyleVariantEnum, getButtonStyleKey } from './buttonStyleVariants';
import { useButtonIconColorMap } from './buttonThemedStyles';
import { renderPressableChildren } from './renderPressableChildren';

export const HEADER_BUTTON_DIM = 44;

export interface HeaderButtonProps extends Omit<ButtonProps, 'hitSlop'> {
  accessibilityLabel: string;
  icon?: IconGlyph;
  iconSize?: TextSize;
  iconColor?: string;
}

export function HeaderButton({
  icon,
  iconSize,
  iconColor,
  styleVariant = ButtonStyleVariantEnum.WhiteBlack,
  style,
  children,
  ...buttonProps
}: HeaderButtonProps) {
  const { secondary300 } = useAppTheme();
  const iconColors = useButtonIconColorMap();
  // An explicit `iconColor` also wins while the button is disabled, so the icon then does not
  // change with that state.
  const color = iconColor ?? iconColors[getButtonStyleKey(styleVariant, { disabled: buttonProps.disabled })];
  // The border colour precedes the spread and can be replaced, while `hitSlop` follows it and is
  // fixed. `styleVariant` was taken out of the props, so it is passed again.
  return (
    <Button
      defaultBorderColor={secondary300}
      {...buttonProps}
      hitSlop={UXTapZone}
      styleVariant={styleVariant}
      style={[sharedLayoutStyles.center, styles.button, style]}
    >
      {(state) => (
        <>
          {icon && <Typography icon={icon} size={iconSize} color={color} />}
          {renderPressableChildren(children, state)}
        </>
      )}
    </Button>
  );
}

/**
 * `minHeight` repeats the height because a larger minimum, such as the 56 in `buttonCommonStyles`,
 * would win over `height`.
 */
const styles = StyleSheet.create({
  button: {
    width: HEADER_BUTTON_DIM,
    height: HEADER_BUTTON_DIM,
    minHeight: HEADER_BUTTON_DIM,
    borderRadius: 16,
    borderWidth: 1,
    paddingHorizontal: 0,
  },
});
