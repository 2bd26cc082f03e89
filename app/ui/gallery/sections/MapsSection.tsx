/*
 * Demonstrates the map components on generated points around the default centre. One section shows
 * a thousand clustered markers with a choice and a button that moves the camera to the user. The
 * other shows shapes, a trip made of separately pressable segments, and a marker that moves along
 * a circle. The geometry is computed once at module load, in degrees of latitude and longitude;
 * the components hold only what was pressed or how far the marker has gone.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getCurrentPosition } from '@/platform/geolocation';
import { Circle, Marker, Polygon, Polyline } from '@/platform/maps';
import type { MapHandle } from '@/platform/maps/types';
import { getHexOpacity } from '@/services/utils/colors';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ClusteredYamap } from '@/ui/map/ClusteredYamap';
import { DealersNavigation } from '@/ui/map/DealersNavigation';
import { DEFAULT_MAP_CENTER_POINT } from '@/ui/map/mapConstants';
import { MapMarker } from '@/ui/map/MapMarker';
import { useMapMarkerStyles, useZavozMapStyle } from '@/ui/map/mapStyles';
import { arrowMarkerImage } from '@/ui/map/markerImages';
import { ThemedMap } from '@/ui/map/ThemedMap';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { GallerySample } from '../GallerySample';

/** A point `distance` degrees from the default centre, at an angle in radians from the north. */
const around = (distance: number, angle: number) => ({
  lat: DEFAULT_MAP_CENTER_POINT.lat + distance * Math.cos(angle),
  lon: DEFAULT_MAP_CENTER_POINT.lon + 1.78 * distance * Math.sin(angle),
});

/**
 * In radians, about 137.5 degrees. Turning by this angle from one point to the next keeps the
 * points from lining up in spokes. The distance grows with the square root of the index, which
 * keeps the density even: index 2 lies 0.012 degrees from the centre, index 999 about 0.38.
 */
const GOLDEN_ANGLE = 2.39996;
/** Distributed evenly in a spiral, like sunflower seeds. The first two are at the same point, to show a cluster. */
const places = Array.from({ length: 1000 }, (_, index) => ({
  name: `Point ${index + 1}`,
  point: around(0.012 * Math.sqrt(Math.max(0, index - 1)), index * GOLDEN_ANGLE),
}));
/**
 * 401 points make 400 segments. The angle runs from 0 to 400 / 80 = 5 radians, short of a full
 * turn of about 6.28, so the start and the end stay apart. The sine makes the distance sway
 * between 0.017 and 0.023.
 */
const trip = Array.from({ length: 401 }, (_, step) => around(0.02 + 0.003 * Math.sin(step / 12), step / 80));
/**
 * Odd eighths of a turn give 45, 135, 225 and 315 degrees from the north: the corners of a square
 * whose sides face the compass points.
 */
const square = [1, 3, 5, 7].map((eighth) => around(0.007, (eighth * Math.PI) / 4));

export function ClusteredMapSection() {
  const map = useRef<MapHandle>(null);
  const [chosen, setChosen] = useState<string>();
  // Depends on the chosen name, so the function changes only when the choice does. Left out of the
  // dependencies, it would go on comparing with the old choice and highlight the wrong marker.
  // Names are unique and double as keys.
  const renderMarker = useCallback(
    ({ name, point }: (typeof places)[number]) => (
      <MapMarker
        key={name}
        isChosen={name === chosen}
        label={name}
        point={point}
        onPress={() => setChosen(name)}
      />
    ),
    [chosen],
  );
  // A failed position request, such as a refused permission, is dropped on purpose of the second
  // handler, and the camera stays where it is. The optional call covers a map that has gone by the
  // time the position arrives.
  const showOwnPosition = () =>
    getCurrentPosition().then(
      ({ latitude, longitude }) =>
        map.current?.moveCamera({ lat: latitude, lon: longitude }, { zoom: 16, duration: 0.4 }),
      () => undefined,
    );

  return (
    <GallerySample title={`1,000 points; chosen: ${chosen ?? 'none'}`} style={styles.large}>
      <ClusteredYamap
        ref={map}
        entries={places}
        initialCamera={{ ...DEFAULT_MAP_CENTER_POINT, zoom: 11 }}
        renderMarker={renderMarker}
        testID="GALLERY.CLUSTERED_MAP"
        onPress={() => setChosen(undefined)}
      />
      <DealersNavigation onLocationClick={() => void showOwnPosition()} />
    </GallerySample>
  );
}

/**
 * Each segment is its own Polyline so that a press can tell which one was hit. Because the loop
 * runs over slice(1), trip[index] is the point before the current one: segment 0 joins points 0
 * and 1, segment 399 joins 399 and 400. The title uses ?? since 0 is a valid segment.
 */
function Shapes() {
  const { primary400 } = useAppTheme();
  const markerStyles = useMapMarkerStyles();
  const map = useRef<MapHandle>(null);
  const [segment, setSegment] = useState<number>();
  // Refs are attached before effects run, so the map can be reached here. The empty list makes it
  // fit the trip once, leaving later panning and zooming alone.
  useEffect(() => map.current?.fitPoints(trip), []);

  return (
    <GallerySample
      title={`Zones and a trip of 400 segments; pressed: ${segment ?? 'none'}`}
      style={styles.small}
    >
      <ThemedMap ref={map} testID="GALLERY.SHAPES_MAP" onPress={() => setSegment(undefined)}>
        <Circle
          center={around(0, 0)}
          radius={1200}
          fillColor={getHexOpacity(primary400, 30)}
          strokeWidth={0}
        />
        <Polygon points={square} strokeColor={primary400} strokeWidth={2} />
        {trip.slice(1).map((point, index) => (
          <Polyline
            key={index}
            points={[trip[index]!, point]}
            color={primary400}
            width={3}
            onPress={() => setSegment(index)}
          />
        ))}
        <Marker label="Start of the trip" point={trip[0]!}>
          <View style={markerStyles.background}>
            <View style={markerStyles.foreground} />
          </View>
        </Marker>
        <MapMarker isChosen label="End of the trip" point={trip.at(-1)!} />
      </ThemedMap>
    </GallerySample>
  );
}

function DrivingCar() {
  // Degrees clockwise from the north, growing by 30 a press without wrapping. The position repeats
  // by itself after a full turn, but the heading needs the remainder: at 300 it is 390 % 360 = 30.
  // Adding 90 points the arrow along the circle: at 0 the marker is north of the centre and faces
  // east.
  const [angle, setAngle] = useState(0);
  return (
    <GallerySample
      title="No gestures, fixed colours, a marker that glides and turns"
      style={sharedLayoutStyles.gap8}
    >
      <View style={styles.small}>
        <ThemedMap
          gestures={{ scroll: false, zoom: false, rotate: false, tilt: false }}
          initialCamera={{ ...DEFAULT_MAP_CENTER_POINT, zoom: 12 }}
          isNight={false}
          mapStyle={useZavozMapStyle()}
        >
          <Marker
            glideDuration={500}
            heading={(angle + 90) % 360}
            image={arrowMarkerImage}
            point={around(0.018, (angle * Math.PI) / 180)}
            turnDuration={500}
          />
        </ThemedMap>
      </View>
      <ButtonWithText
        text="Drive on"
        styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        onPress={() => setAngle(angle + 30)}
      />
    </GallerySample>
  );
}

export function MapShapesSection() {
  return (
    <>
      <Shapes />
      <DrivingCar />
    </>
  );
}

/**
 * The small style sits on the whole sample for the shapes, but on an inner view for the moving
 * marker, whose button must stay outside the clipped box.
 */
const styles = StyleSheet.create({
  large: { height: 520 },
  small: { height: 280, borderRadius: 16, overflow: 'hidden' },
});
