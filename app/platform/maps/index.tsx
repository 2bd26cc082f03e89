import { useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { withTimeout } from '../withTimeout';
import { getNearestAngle, spreadSharedSpots } from './geometry';
import { CENTRE_ANCHOR, DEFAULT_CAMERA, readGestures } from './mapDefaults';
import { getMapSdk, type SdkMapHandle, type SdkMapProps, type SdkMarkerHandle } from './mapSdk';
import type {
  CircleProps,
  ClusteredMapProps,
  ClusterEntry,
  MapProps,
  MarkerProps,
  PolygonProps,
  PolylineProps,
  StartMaps,
} from './types';
import { useLatestMove } from './useLatestMove';

/** Without a key the native SDK crashes when a map is rendered, so such a build shows an empty view. */
let hasKey = false;

export const startMaps: StartMaps = (key) => {
  if (!key) return;
  hasKey = true;
  getMapSdk()
    .YamapInstance.init(key)
    .catch(() => {});
};

function useSdkProps({ ref, ...props }: Omit<MapProps, 'children'>): SdkMapProps {
  const sdkRef = useRef<SdkMapHandle>(null);
  const moves = useLatestMove<SdkMapHandle>();
  useImperativeHandle(
    ref,
    () => ({
      moveCamera: (point, { zoom = 10, azimuth = 0, tilt = 0, duration = 0 } = {}) =>
        moves.make((map) => map.setCenter(point, zoom, azimuth, tilt, duration)),
      fitPoints: (points) => moves.make((map) => map.fitMarkers(points)),
      getVisibleRegion: async () => {
        const map = moves.getMap();
        if (!map) throw new Error('The map is not ready');
        return withTimeout(new Promise((resolve) => map.getVisibleRegion(resolve)), 5_000, 'The map');
      },
    }),
    [moves],
  );

  const gestures = readGestures(props.gestures);
  return {
    ref: sdkRef,
    testID: props.testID,
    style: [styles.map, gestures.isPicture && styles.picture, props.style],
    initialRegion: { ...(props.initialCamera ?? DEFAULT_CAMERA), azimuth: 0, tilt: 0 },
    scrollGesturesDisabled: !gestures.scroll,
    zoomGesturesDisabled: !gestures.zoom,
    rotateGesturesDisabled: !gestures.rotate,
    tiltGesturesDisabled: !gestures.tilt,
    mapStyle: props.mapStyle,
    nightMode: props.isNight,
    showUserPosition: props.isUserShown,
    userLocationAccuracyFillColor: props.accuracyColor,
    userLocationAccuracyStrokeWidth: 0,
    // Wait one frame: before its layout the map has no size, and cannot fit points.
    onLayout: () => requestAnimationFrame(() => moves.setMap(sdkRef.current ?? undefined)),
    onMapPress: ({ nativeEvent: { lat, lon } }) => props.onPress?.({ lat, lon }),
    onCameraPositionChangeEnd: () => props.onCameraMoveEnd?.(),
  };
}

export function MapView({ children, ...props }: MapProps) {
  const sdkProps = useSdkProps(props);
  if (!hasKey) return <View style={sdkProps.style} testID={props.testID} />;
  const { Yamap } = getMapSdk();
  return <Yamap {...sdkProps}>{children}</Yamap>;
}

export function ClusteredMapView<Entry extends ClusterEntry>({
  entries,
  clusterColor,
  renderMarker,
  ...props
}: ClusteredMapProps<Entry>) {
  const sdkProps = useSdkProps(props);
  const markers = useMemo(
    () => spreadSharedSpots(entries).map((entry) => ({ point: entry.point, data: entry })),
    [entries],
  );
  if (!hasKey) return <View style={sdkProps.style} testID={props.testID} />;
  const { ClusteredYamap } = getMapSdk();
  return (
    <ClusteredYamap
      {...sdkProps}
      clusterColor={clusterColor}
      clusteredMarkers={markers}
      renderMarker={({ data }, index) => renderMarker(data as Entry, index)}
    />
  );
}

export function Marker({
  point,
  image,
  anchor = CENTRE_ANCHOR,
  glideDuration = 0,
  heading,
  turnDuration = 0,
  label,
  children,
  ...props
}: MarkerProps) {
  const sdkRef = useRef<SdkMarkerHandle>(null);
  const { lat, lon } = point;

  // The SDK jumps to a new `point` at once. So during the animation it keeps the old one.
  const [restingPoint, setRestingPoint] = useState(point);
  const isMoving = glideDuration > 0 && (restingPoint.lat !== lat || restingPoint.lon !== lon);
  useEffect(() => {
    if (!isMoving) return undefined;
    sdkRef.current?.animatedMoveTo({ lat, lon }, glideDuration);
    const arrival = setTimeout(() => setRestingPoint({ lat, lon }), glideDuration);
    return () => clearTimeout(arrival);
  }, [glideDuration, isMoving, lat, lon]);

  const angle = useRef(0);
  useEffect(() => {
    if (heading === undefined) return undefined;
    angle.current = getNearestAngle(angle.current, heading);
    // Wait one frame: a new marker is not on the native map yet, and would ignore the command.
    const turn = requestAnimationFrame(() => sdkRef.current?.animatedRotateTo(angle.current, turnDuration));
    return () => cancelAnimationFrame(turn);
  }, [heading, turnDuration]);

  const Sdk = getMapSdk().Marker;
  return (
    <Sdk
      {...props}
      ref={sdkRef}
      accessibilityLabel={label}
      anchor={anchor}
      handled={!!props.onPress}
      point={isMoving ? restingPoint : point}
      rotated={heading !== undefined}
      source={image}
      style={styles.marker}
    >
      {/* The SDK creates a picture from a single native view, so React Native must not remove this one. */}
      {children && <View collapsable={false}>{children}</View>}
    </Sdk>
  );
}

export function Circle(props: CircleProps) {
  const Sdk = getMapSdk().Circle;
  return <Sdk {...props} handled={false} />;
}

export function Polygon(props: PolygonProps) {
  const Sdk = getMapSdk().Polygon;
  return <Sdk {...props} handled={false} />;
}

export function Polyline({ color, width, ...props }: PolylineProps) {
  const Sdk = getMapSdk().Polyline;
  return <Sdk {...props} handled={!!props.onPress} strokeColor={color} strokeWidth={width} />;
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  picture: { pointerEvents: 'none' },
  // Without "absolute" the marker would be as wide as the map, and so would its picture and its touch area.
  marker: { position: 'absolute' },
});
