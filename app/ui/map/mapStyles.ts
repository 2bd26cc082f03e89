import { StyleSheet } from 'react-native';

import type { MapStyleRule } from '@/platform/maps/types';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { COLORS } from '@/ui/theme/palettes';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

type MapColors = Pick<ThemeColors, 'primary300' | `secondary${100 | 200 | 300 | 400}`>;

const rule = (
  tags: MapStyleRule['tags'],
  color: string,
  elements?: MapStyleRule['elements'],
): MapStyleRule => ({
  tags,
  elements,
  stylers: { color },
});

/** Without `waterColor`, water keeps the default colour of the map. */
const getMapStyle = (colors: MapColors, waterColor?: string) =>
  JSON.stringify([
    rule({ any: ['landscape', 'land', 'landcover', 'terrain', 'urban_area'] }, colors.secondary200),
    ...(waterColor ? [rule({ any: ['water'] }, waterColor)] : []),
    rule({ all: ['park'] }, colors.secondary400),
    rule({ all: ['poi'] }, colors.primary300, ['label.text.fill', 'label.icon']),
    rule({ all: ['transit'] }, colors.primary300, 'label.icon'),
    rule({ all: ['structure', 'building'] }, colors.secondary300),
    rule({ all: ['admin'] }, colors.secondary200, 'geometry.fill'),
    rule({ all: ['road'] }, colors.secondary100, 'geometry'),
    rule({ all: ['road'] }, colors.secondary400, 'geometry.outline'),
  ]);

export const useMapStyle = () => useUIKitTheme('YaMap', (theme) => getMapStyle(theme));

/** Light in every theme. */
export const useZavozMapStyle = () =>
  useUIKitTheme('Zavoz-YaMap', () => getMapStyle(COLORS, COLORS.primary300));

/** A dot with a halo, for markers made of views. */
export const useMapMarkerStyles = () =>
  useUIKitTheme('MapMarker', (theme) =>
    StyleSheet.create({
      background: {
        width: 32,
        height: 32,
        borderRadius: 16,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: theme.primary400Opacity50,
      },
      foreground: { width: 16, height: 16, borderRadius: 8, backgroundColor: theme.primary400 },
    }),
  );
