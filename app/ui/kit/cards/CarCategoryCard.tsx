import { Image, type ImageSource, type ImageStyle } from 'expo-image';
import type { ReactElement, ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { COLORS } from '@/ui/theme/palettes';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getTileShape } from './getTileShape';

export interface CarCategoryCardProps {
  /** The title. */
  children?: ReactNode;
  /** A second line, such as a number of cars. */
  count?: ReactNode;
  /** A picture that fills the card. */
  img?: ImageSource | string | number;
  /** A decoration in the lower right corner instead of the picture. */
  icon?: ReactElement;
  imageStyle?: StyleProp<ImageStyle>;
  style?: StyleProp<ViewStyle>;
  isDisabled?: boolean;
  isLoading?: boolean;
  onClick?: () => void;
}

/** A card in the brand's colour, with white texts in every theme. */
export function CarCategoryCard({
  children,
  count,
  img,
  icon,
  imageStyle,
  style,
  isDisabled = false,
  isLoading = false,
  onClick,
}: CarCategoryCardProps) {
  const { primary300BG, primary400BG } = useThemedStyles();
  return (
    <Pressable
      accessibilityRole="button"
      aria-busy={isLoading}
      disabled={isDisabled}
      style={({ pressed }) => [
        styles.card,
        pressed ? primary300BG : primary400BG,
        isDisabled && uiKitSharedStyles.opacity50,
        style,
      ]}
      onPress={() => {
        if (!isLoading) onClick?.();
      }}
    >
      {icon ? (
        <View style={styles.decoration}>{icon}</View>
      ) : (
        !!img && <Image source={img} contentFit="cover" style={[styles.image, imageStyle]} />
      )}
      <View style={[styles.contents, !!icon && styles.aboveDecoration]}>
        <Typography keepsWords size={32} color={COLORS.alternativeTextColor}>
          {children}
        </Typography>
        {count != null && (
          <Typography size={12} fontWeight={500} color={COLORS.alternativeTextColor}>
            {count}
          </Typography>
        )}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: getTileShape(150),
  decoration: { position: 'absolute', right: 0, bottom: 0, width: 186, height: 108 },
  image: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '100%' },
  contents: { flexGrow: 1, alignItems: 'flex-start', justifyContent: 'space-between', padding: 20 },
  // Space for the decoration below the text, also when the text is large.
  aboveDecoration: { paddingBottom: 90 },
});
