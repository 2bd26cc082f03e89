import { MapView } from '@/platform/maps';
import type { MapProps } from '@/platform/maps/types';
import { getHexOpacity } from '@/services/utils/colors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { useMapStyle } from './mapStyles';

export function useThemedMapProps() {
  const { isLight, primary400 } = useAppTheme();
  return {
    mapStyle: useMapStyle(),
    isNight: !isLight,
    isUserShown: true,
    accuracyColor: getHexOpacity(primary400, 30),
  } satisfies MapProps;
}

/** A map in the colours of the theme that shows the user's position. Fills its parent. */
export function ThemedMap(props: MapProps) {
  return <MapView {...useThemedMapProps()} {...props} />;
}
