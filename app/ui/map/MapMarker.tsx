import { Marker } from '@/platform/maps';
import type { MarkerProps } from '@/platform/maps/types';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useAppThemeConfig } from '@/ui/theme/useAppThemeConfig';

import { CHOSEN_MARKER_ANCHOR, DEFAULT_MARKER_ANCHOR } from './mapConstants';
import { arvelMarkerImages, lunaroMarkerImages } from './markerImages';

export interface MapMarkerProps extends Omit<MarkerProps, 'image' | 'children'> {
  isChosen?: boolean;
}

/** A round marker in the brand's colour; the selected one is a pin. */
export function MapMarker({ isChosen = false, ...markerProps }: MapMarkerProps) {
  const { currentBrand } = useAppThemeConfig();
  const { marker, pin } = currentBrand === BrandConfigEnum.Lunaro ? lunaroMarkerImages : arvelMarkerImages;
  return (
    <Marker
      anchor={isChosen ? CHOSEN_MARKER_ANCHOR : DEFAULT_MARKER_ANCHOR}
      {...markerProps}
      image={isChosen ? pin : marker}
    />
  );
}
