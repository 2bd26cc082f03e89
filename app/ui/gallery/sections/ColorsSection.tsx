/*
 * Shows every colour of the current theme as a named swatch, then a set of surfaces built from
 * themed and effect styles. The theme and styles come from hooks, so the samples are worked out
 * during render.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { getThemeColors } from '@/ui/theme/appThemes';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useEffectsStyles } from '@/ui/theme/useEffectsStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

export function ColorsSection() {
  const { theme } = useAppTheme();
  const themedStyles = useThemedStyles();
  const effectsStyles = useEffectsStyles();
  // Pairs a caption with the style it shows; the caption is also the React key, so it must be
  // unique. In a style array later entries win, so the red300SC and effect styles can override the
  // base surface. The const assertion keeps each pair a tuple, which lets the map below
  // destructure a name and a style with their own types.
  const surfaces = [
    ['surface', themedStyles.surface],
    ['commonBGWithTopShadow', themedStyles.commonBGWithTopShadow],
    ['altBackgroundWithBorder', [themedStyles.altBackgroundWithBorder, styles.border]],
    ['surface, red300SC', [themedStyles.surface, themedStyles.red300SC]],
    ['effects: commonBGWithShadow', [themedStyles.surface, effectsStyles.commonBGWithShadow]],
    [
      'effects: commonBGWithBorderSecondary',
      [themedStyles.surface, effectsStyles.commonBGWithBorderSecondary],
    ],
  ] as const;

  // The palette is read from the theme object's entries, so a colour added to the theme appears by
  // itself.
  return (
    <>
      <GallerySample title="Palette" style={styles.palette}>
        {Object.entries(getThemeColors(theme)).map(([name, backgroundColor]) => (
          <View key={name} style={styles.color}>
            <View style={[styles.swatch, { backgroundColor }, themedStyles.secondary400BC]} />
            <Typography size={10} colorVariant="SecondaryText" numberOfLines={1}>
              {name}
            </Typography>
          </View>
        ))}
      </GallerySample>
      <GallerySample title="Surfaces" style={sharedLayoutStyles.gap24}>
        {surfaces.map(([name, style]) => (
          <View key={name} style={[styles.surface, style]}>
            <Typography>{name}</Typography>
          </View>
        ))}
      </GallerySample>
    </>
  );
}

/**
 * The hairline border keeps a swatch visible when its colour matches the page behind it. Swatch
 * cells are 80 wide and wrap, so long colour names are cut to one line.
 */
const styles = StyleSheet.create({
  palette: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  color: { width: 80, gap: 2 },
  swatch: { height: 32, borderRadius: 8, borderWidth: StyleSheet.hairlineWidth },
  surface: { padding: 16, borderRadius: 20 },
  border: { borderWidth: 1 },
});
