import type { MapProps } from '@/platform/maps/types';
import { getHexOpacity } from '@/services/utils/colors';
import { useZavozMapStyle } from '@/ui/map/mapStyles';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { COLORS } from '@/ui/theme/palettes';

interface ZavozTelematicsMapProps extends MapProps {
  /** Uses the light Zavoz colours in every theme. */
  isZavoz?: boolean;
  /** Turns off all gestures. */
  isDisabled?: boolean;
}

export function ZavozTelematicsMap({
  isZavoz = false,
  isDisabled = false,
  ...mapProps
}: ZavozTelematicsMapProps) {
  const zavozLook = {
    mapStyle: useZavozMapStyle(),
    isNight: false,
    accuracyColor: getHexOpacity(COLORS.primary400, 30),
  };
  const moves = !isDisabled;
  return (
    <ThemedMap
      {...(isZavoz && zavozLook)}
      gestures={{ tilt: false, rotate: moves, scroll: moves, zoom: moves }}
      {...mapProps}
    />
  );
}
