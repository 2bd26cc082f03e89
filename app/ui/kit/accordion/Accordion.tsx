/*
 * Draws a header that toggles the content beneath it. One local flag decides the chevron, the
 * colour of the header and whether the content is mounted. Layout, entering and exiting animations
 * smooth the change in height.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface AccordionProps {
  /**
   * A string is wrapped in the accordion's own text style. Any other node is rendered as it is, so
   * `labelSize` and `openColorVariant` do not reach it, and it has to leave room for the chevron
   * itself.
   */
  label: ReactNode;
  labelSize?: TextSize;
  /** The colour of the label and the chevron while the section is open. */
  openColorVariant?: TextColorName;
  /**
   * Applied last, so it can override the default height, padding and border of the header.
   */
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Mounted only while the section is open: state inside the children is lost on closing.
   */
  children?: ReactNode;
  /**
   * Styles the box around the children, not the whole accordion.
   */
  style?: StyleProp<ViewStyle>;
}

/** A section with a header that opens and closes it. Initially closed. */
export function Accordion({
  label,
  labelSize,
  openColorVariant,
  headerStyle,
  children,
  style,
}: AccordionProps) {
  const themedStyles = useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);
  // `undefined` while closed leaves the text and the chevron in their default colour.
  const colorVariant = isOpen ? openColorVariant : undefined;

  return (
    <Animated.View layout={LinearTransition}>
      <StyledTouchableOpacity
        aria-expanded={isOpen}
        style={[sharedLayoutStyles.rowCenterBetween, styles.header, themedStyles.secondary300BC, headerStyle]}
        onPress={() => setIsOpen(!isOpen)}
      >
        {typeof label === 'string' ? (
          <Typography size={labelSize} colorVariant={colorVariant} style={styles.label}>
            {label}
          </Typography>
        ) : (
          label
        )}
        <Typography
          icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown}
          size={20}
          colorVariant={colorVariant}
        />
      </StyledTouchableOpacity>
      {isOpen && (
        <Animated.View
          entering={FadeIn.delay(150)}
          exiting={FadeOut.duration(150)}
          style={[sharedLayoutStyles.mv8, style]}
        >
          {children}
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * `flex: 1` lets a long label wrap within the space left by the chevron instead of pushing it out.
 */
const styles = StyleSheet.create({
  // The minimum height for a finger. A `hitSlop` would overlap the neighbouring accordions.
  header: { minHeight: 44, paddingVertical: 8, borderBottomWidth: 1 },
  label: { flex: 1, paddingRight: 8 },
});
