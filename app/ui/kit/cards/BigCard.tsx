import { Image, type ImageSource, type ImageStyle } from 'expo-image';
import type { ReactElement, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Paragraph } from '@/ui/text/Paragraph';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { type BigCardColor, type BigCardColors, type BigCardSize, getBigCardTheme } from './bigCardTheme';
import { getTileShape } from './getTileShape';

export interface BigCardProps {
  color?: BigCardColor;
  /** "s" is half as wide as a row, "m" is the low card, "l" the high one. */
  size?: BigCardSize;
  /** The text of the card. */
  children?: ReactNode;
  /** A picture behind the text, in the colour of the text. */
  img?: ImageSource | string | number;
  /** Shown in the lower right corner if there is no `img`. */
  renderImg?: ReactElement | null;
  /** A large icon instead of the arrow button. */
  icon?: IconGlyph;
  withIcon?: boolean;
  /** Replaces the icon when `withIcon` is false; or "right" for a card with a horizontal layout. */
  renderContent?: ReactElement | 'right' | null;
  isDisabled?: boolean;
  /** Ignores taps and keeps the normal look. */
  isLoading?: boolean;
  onClick?: () => void;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ImageStyle>;
}

/** The large cards of the home, garage and profile screens. */
export function BigCard({
  color = 'gray',
  size = 'm',
  children,
  img,
  renderImg,
  icon,
  withIcon = true,
  renderContent,
  isDisabled = false,
  isLoading = false,
  onClick,
  style,
  containerStyle,
  imageContainerStyle,
}: BigCardProps) {
  const scheme = useUIKitTheme('BigCard', getBigCardTheme)[color];
  const { color: contentColor } = scheme.default;
  const isRow = renderContent === 'right';

  const renderIcon = () => {
    if (!withIcon) return isRow ? null : renderContent;
    if (!icon) return <ArrowButton colors={scheme.default} />;
    return <Typography icon={icon} size={48} color={contentColor} style={styles.icon} />;
  };

  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      aria-disabled={isDisabled}
      style={[size === 's' ? styles.halfRow : styles.wholeRow, containerStyle]}
      onPress={() => {
        if (!isDisabled && !isLoading) onClick?.();
      }}
    >
      {({ pressed: isPressed }) => {
        const colors = isPressed ? scheme.pressed : scheme.default;
        return (
          <View
            style={[
              styles.card,
              size === 'm' && styles.lowCard,
              { backgroundColor: colors.backgroundColor },
              isDisabled && uiKitSharedStyles.opacity50,
              style,
              isRow && styles.rowCard,
            ]}
          >
            {img ? (
              <Image
                source={img}
                contentFit="contain"
                tintColor={contentColor}
                style={[styles.image, scheme.image[size], imageContainerStyle]}
              />
            ) : (
              renderImg && <View style={styles.corner}>{renderImg}</View>
            )}
            <View style={styles.contents}>
              <Paragraph
                keepsWords
                numberOfLines={3}
                color={contentColor}
                size={size === 'm' ? 16 : 18}
                weight={size === 'm' ? 500 : 600}
              >
                {children}
              </Paragraph>
              {renderIcon()}
            </View>
            {!!renderContent && <ArrowButton colors={colors} style={!isRow && styles.arrowBelow} />}
          </View>
        );
      }}
    </Pressable>
  );
}

type ArrowButtonProps = { colors: BigCardColors; style?: StyleProp<ViewStyle> };

/** Only looks like a button: the whole card is one. */
function ArrowButton({ colors, style }: ArrowButtonProps) {
  const { borderColor, buttonBackgroundColor: backgroundColor, buttonColor } = colors;
  return (
    <View style={[sharedLayoutStyles.center, styles.arrow, { borderColor, backgroundColor }, style]}>
      <Typography icon={IconEnum.ArrowRight16} size={16} color={buttonColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  halfRow: { width: '48%' },
  wholeRow: { width: '100%' },
  card: getTileShape(175),
  lowCard: { minHeight: 118 },
  rowCard: { flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  image: { position: 'absolute' },
  corner: { position: 'absolute', right: 16, bottom: 16 },
  contents: {
    flexGrow: 1,
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    padding: 20,
  },
  // The icon is larger than the arrow button that it replaces, hence the negative margins.
  icon: { marginTop: -14, marginBottom: -2, marginLeft: -2, lineHeight: 48 },
  arrow: { width: 32, height: 32, borderWidth: 1, borderRadius: 16 },
  arrowBelow: { marginLeft: 20, marginBottom: 20 },
});
