/*
 * Fills the place of a list that has no items. Loading comes first: it gives either skeleton
 * blocks or the car animation, and the icon and text appear only once `isLoading` is false.
 * `Empty` takes its animation colours from the current theme, while the ready-made `loader`
 * element at the end has a fixed colour and needs no hook, so it can be created at import.
 */
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import carAnimation from '@/assets/animations/carAnimation.json';
import { VectorAnimation } from '@/platform/vectorAnimation';
import { layoutWidth } from '@/services/constants/layout';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { pointerEventsStyles } from '@/ui/kit/basics/pointerEventsStyles';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import type { TextColorName, ThemedViewStyleName } from '@/ui/theme/themedStyles';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { SkeletonLoader } from './SkeletonLoader';

export interface EmptyProps {
  /**
   * While true, `icon` and `text` are not shown, even if they are set.
   */
  isLoading?: boolean;
  /** Shows placeholder blocks instead of the car animation while loading. */
  isSkeletonMode?: boolean;
  /**
   * Used, like the other skeleton props, only when both `isLoading` and `isSkeletonMode` are true.
   */
  skeletonItemCount?: number;
  /** The size and shape of each block, which has none by default. */
  skeletonContainerStyle?: StyleProp<ViewStyle>;
  skeletonBaseColorVariant?: ThemedViewStyleName;
  skeletonHighlightColor?: string;
  icon?: IconGlyph;
  iconSize?: TextSize;
  iconColorVariant?: TextColorName;
  text?: string;
  textColorVariant?: TextColorName;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied through a style, after `containerStyle`; the skeleton blocks do not get it.
   */
  pointerEvents?: ViewProps['pointerEvents'];
}

/** Shown by a list without items: a loading animation, or the reason why it is empty. */
export function Empty({
  isLoading = false,
  isSkeletonMode = false,
  skeletonItemCount = 1,
  skeletonContainerStyle,
  skeletonBaseColorVariant,
  skeletonHighlightColor,
  icon,
  iconSize = 96,
  iconColorVariant = 'secondary400',
  text,
  textColorVariant = 'SecondaryText',
  containerStyle,
  pointerEvents,
}: EmptyProps) {
  // Stays above the early return, because React needs the same hooks in each render while
  // `isLoading` changes.
  const { primary400Lottie } = useAppTheme();

  if (isLoading && isSkeletonMode) {
    // The blocks are returned without a wrapper, so the parent lays them out and `containerStyle`
    // has no effect on them. Their index is enough as a key, since they are identical and never
    // reordered. A count of 0 renders nothing.
    return Array.from({ length: skeletonItemCount }, (_, index) => (
      <SkeletonLoader
        key={`skeleton-${index}`}
        containerStyle={skeletonContainerStyle}
        baseColorVariant={skeletonBaseColorVariant}
        highlightColor={skeletonHighlightColor}
      />
    ));
  }

  // With neither an icon nor a text, the view is still rendered and keeps the space that
  // `containerStyle` gives it.
  return (
    <View
      accessibilityRole={isLoading ? 'progressbar' : undefined}
      aria-label={isLoading ? localizedStrings.screenReader.loading : undefined}
      style={[sharedLayoutStyles.center, containerStyle, pointerEvents && pointerEventsStyles[pointerEvents]]}
    >
      {isLoading ? (
        <VectorAnimation
          source={carAnimation}
          speed={0.8}
          colorFilters={primary400Lottie}
          style={styles.car}
        />
      ) : (
        <>
          {icon && <Typography icon={icon} size={iconSize} colorVariant={iconColorVariant} />}
          {!!text && (
            <Typography
              size={18}
              fontWeight={600}
              textAlign="center"
              colorVariant={textColorVariant}
              style={sharedLayoutStyles.mt20}
            >
              {text}
            </Typography>
          )}
        </>
      )}
    </View>
  );
}

/**
 * Has to stay above `loader`, which reads `styles.car` as soon as the module is evaluated.
 */
const styles = StyleSheet.create({ car: { width: layoutWidth, height: 100 } });

/** The loading animation alone, in the same blue in every theme. */
export const loader = (
  <VectorAnimation
    source={carAnimation}
    speed={0.8}
    colorFilters={[{ keypath: '*', color: COLORS.primary400 }]}
    style={styles.car}
  />
);
