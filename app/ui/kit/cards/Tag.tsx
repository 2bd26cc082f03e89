/*
 * Draws a pill with a label and, before it, an optional dot or spinner and an optional icon. The
 * content is built once and then placed in a touchable if there is an `onPress`, or in a plain
 * view if not. Both get the same style, so a tag looks alike whether or not it can be pressed.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, type TextWeight, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import type { TextColorName, ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface TagProps {
  text?: string;
  icon?: IconGlyph;
  iconStyle?: StyleProp<TextStyle>;
  iconColorVariant?: TextColorName;
  iconSize?: TextSize;
  /**
   * Sets the background of the whole pill; the label has its own `labelColorVariant`.
   */
  colorVariant?: ThemedViewStyleName;
  /** Shows a dot, which means that the named thing is active. */
  isEnabled?: boolean;
  dotBackgroundVariant?: ThemedViewStyleName;
  /** Shows a spinner, unless the dot is shown. */
  isLoading?: boolean;
  /**
   * Affects only the spinner. The default of 24 is three times the width of the dot.
   */
  loadingSize?: number;
  labelColorVariant?: TextColorName;
  labelFontWeight?: TextWeight;
  fontSize?: TextSize;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  /**
   * Has no effect without `onPress`, since the tag is then a plain view.
   */
  isPressDisabled?: boolean;
}

export function Tag({
  text,
  icon,
  iconStyle,
  iconColorVariant,
  iconSize,
  colorVariant = 'commonBackground',
  isEnabled = false,
  dotBackgroundVariant = 'green200BG',
  isLoading = false,
  loadingSize = 24,
  labelColorVariant,
  labelFontWeight,
  fontSize,
  textStyle,
  containerStyle,
  onPress,
  isPressDisabled = false,
}: TagProps) {
  const themedStyles = useThemedStyles();
  // Later entries win: the dot's padding must follow the base style to replace its left padding,
  // and the caller's style can override everything before it.
  const style = [
    sharedLayoutStyles.rowCenter,
    styles.tag,
    isEnabled && styles.tagWithDot,
    themedStyles[colorVariant],
    containerStyle,
  ];

  // The dot and the spinner exclude each other, but the icon can appear beside either. The label
  // may shrink, so a long text gives way to the elements before it.
  const content = (
    <>
      {isEnabled && <View style={[styles.dot, themedStyles[dotBackgroundVariant]]} />}
      {isLoading && !isEnabled && <ActivityIndicator size={loadingSize} colorVariant="primary400" />}
      {icon && (
        <Typography
          icon={icon}
          size={iconSize}
          colorVariant={iconColorVariant}
          style={[styles.icon, iconStyle]}
        />
      )}
      <Typography
        size={fontSize}
        fontWeight={labelFontWeight}
        colorVariant={labelColorVariant}
        style={[sharedLayoutStyles.flexShrink, textStyle]}
      >
        {text}
      </Typography>
    </>
  );

  return onPress ? (
    <StyledTouchableOpacity style={style} disabled={isPressDisabled} onPress={onPress}>
      {content}
    </StyledTouchableOpacity>
  ) : (
    <View style={style}>{content}</View>
  );
}

/**
 * The dot has a margin of 4, so the left padding drops from 8 to 4 and the dot still starts 8 from
 * the edge. On its other side, margin 4 and gap 4 also make 8. After an icon, margin 8 and gap 4
 * make 12.
 */
const styles = StyleSheet.create({
  tag: { gap: 4, paddingVertical: 4, paddingHorizontal: 8, borderRadius: 100 },
  tagWithDot: { paddingLeft: 4 },
  dot: { width: 8, height: 8, margin: 4, borderRadius: 4 },
  icon: { marginRight: 8 },
});
