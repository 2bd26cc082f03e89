import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TripPoint } from '@/api/telematics/historyRecords';
import { garageTelematicsSharedStyles } from '@/features/zelto/widgets/garageTelematicsSharedStyles';
import { Marker, Polyline } from '@/platform/maps';
import { Typography } from '@/ui/kit/basics/Typography';
import { CHOSEN_MARKER_ANCHOR, DEFAULT_MAP_CENTER_POINT } from '@/ui/map/mapConstants';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

const STREET_ZOOM = 14;

interface TripMapProps {
  points: readonly TripPoint[];
  /** Called with the first point of the tapped segment, or undefined for a tap elsewhere. Must be a stable function. */
  onSelect: (point: TripPoint | undefined) => void;
}

/** Memoized: a trip has hundreds of segments, which must not re-render when the user selects a point. */
export const TripMap = memo(function TripMap({ points, onSelect }: TripMapProps) {
  const { primary400 } = useAppTheme();
  const places = points.map(({ latitude, longitude }) => ({ lat: latitude ?? 0, lon: longitude ?? 0 }));
  const start = places.length > 1 ? places[0] : undefined;
  const end = places.at(-1);

  return (
    <ThemedMap
      testID="ZAVOZ_TRIP.MAP"
      isUserShown={false}
      initialCamera={start ? { ...start, zoom: STREET_ZOOM } : DEFAULT_MAP_CENTER_POINT}
      onPress={() => onSelect(undefined)}
    >
      {places.slice(1).map((place, index) => (
        <Polyline
          key={index}
          points={[places[index]!, place]}
          color={primary400}
          width={3}
          onPress={() => onSelect(points[index])}
        />
      ))}
      {start && (
        <Marker point={start}>
          <View testID="ZAVOZ_TRIP.START" style={[styles.dot, { backgroundColor: primary400 }]} />
        </Marker>
      )}
      {end && (
        <Marker point={end} anchor={CHOSEN_MARKER_ANCHOR} zIndex={999}>
          <Typography
            icon={IconEnum.CarPin}
            size={40}
            color={primary400}
            style={garageTelematicsSharedStyles.mapPinIcon40}
          />
        </Marker>
      )}
    </ThemedMap>
  );
});

const styles = StyleSheet.create({ dot: { width: 20, height: 20, borderRadius: 10 } });
