/*
 * Draws a tile of the service menu: a pressable surface with a text, a picture and optional extra
 * content. The caller supplies the look and the action, and the tile keeps no state.
 */
import type { ReactNode } from 'react';
import { View, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import type { TextColorName } from '@/ui/theme/themedStyles';

interface ServiceMenuButtonProps {
  text?: string;
  textSize?: TextSize;
  textColorVariant?: TextColorName;
  textStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered in the lower right corner. */
  image?: ReactNode;
  imageStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Rendered at the bottom. */
  children?: ReactNode;
}

export function ServiceMenuButton({
  text,
  textSize = 16,
  textColorVariant,
  textStyle,
  containerStyle,
  image,
  imageStyle,
  onPress,
  children,
}: ServiceMenuButtonProps) {
  // `containerStyle` and `imageStyle` come last in their arrays, so they can override the height
  // or move the picture. The picture is hidden from screen readers.
  return (
    <StyledTouchableOpacity
      style={[uiKitSharedStyles.surface, styles.tile, containerStyle]}
      onPress={onPress}
    >
      <View aria-hidden style={[styles.image, imageStyle]}>
        {image}
      </View>
      <Typography size={textSize} fontWeight={600} colorVariant={textColorVariant} style={textStyle}>
        {text}
      </Typography>
      {children}
    </StyledTouchableOpacity>
  );
}

/**
 * The picture is positioned absolutely, so `space-between` only separates the text at the top from
 * the children at the bottom.
 */
const styles = StyleSheet.create({
  tile: { height: 140, justifyContent: 'space-between' },
  image: { position: 'absolute', right: 0, bottom: 0 },
});
