/*
 * Draws a rounded chip whose colours show whether it is active. It keeps no state: the caller
 * passes `isActive` and changes it in response to a tap. The outer touchable takes the taps and
 * the caller's `style`, while the inner view carries the fill, the border and the padding.
 */
import { StyleSheet } from 'react-native';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { colorFading, FadingView } from '@/ui/kit/basics/colorFading';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { useAppTheme } from '@/ui/theme/useAppTheme';

/** Not wider, because chips are close together, also in several rows. */
const TAP_ZONE = { top: 3, bottom: 3 };

/**
 * The touchable's own props are spread after the defaults, so a caller can replace `hitSlop` or
 * `aria-selected`. A background in `style` lies behind the chip's own fill.
 */
export interface BadgeProps extends StyledTouchableOpacityProps {
  isActive?: boolean;
  /**
   * Colours both the fill and the border, but only while active. An inactive chip keeps its
   * `primary400` border.
   */
  activeBackground?: string;
  size?: TextSize;
}

/** A chip that switches a filter on and off. */
export function Badge({
  isActive = false,
  activeBackground,
  size = 14,
  style,
  children,
  ...touchableProps
}: BadgeProps) {
  const { primary400, secondary100 } = useAppTheme();
  const activeColor = activeBackground ?? primary400;
  return (
    <StyledTouchableOpacity
      aria-selected={isActive}
      hitSlop={TAP_ZONE}
      {...touchableProps}
      style={[styles.round, style]}
    >
      <FadingView
        style={[
          styles.chip,
          colorFading,
          {
            backgroundColor: isActive ? activeColor : secondary100,
            borderColor: isActive ? activeColor : primary400,
          },
        ]}
      >
        <Typography size={size} lineHeight="lh20" colorVariant={isActive ? 'AlternativeText' : 'PrimaryText'}>
          {children}
        </Typography>
      </FadingView>
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // The shape of the keyboard focus outline.
  round: { borderRadius: BORDER_RADIUS_ROUND },
  chip: {
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: BORDER_RADIUS_ROUND,
  },
});
