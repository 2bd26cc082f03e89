import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { type BrowserMap, BrowserMapContext, toPoint } from './browser/browserMap';
import { fitPoints, getVisibleRegion, moveCamera, switchGestures } from './browser/camera';
import { Clusters } from './browser/Clusters';
import { openMap } from './browser/openMap';
import { UserPosition } from './browser/UserPosition';
import { DEFAULT_CAMERA, readGestures } from './mapDefaults';
import type { ClusteredMapProps, ClusterEntry, MapPoint, MapProps, StartMaps } from './types';
import { useLatestMove } from './useLatestMove';

export { Marker } from './browser/Marker';
export { Circle, Polygon, Polyline } from './browser/shapes';

// MapLibre needs no key, only the URL of a style.
export const startMaps: StartMaps = () => {};

export function MapView({ ref, mapStyle, isNight = false, ...props }: MapProps) {
  const container = useRef<HTMLDivElement>(null);
  const [initialCamera] = useState(props.initialCamera ?? DEFAULT_CAMERA);
  const [browserMap, setBrowserMap] = useState<BrowserMap | null>(null);
  const { scroll, zoom, rotate, tilt, isPicture } = readGestures(props.gestures);

  const moves = useLatestMove<BrowserMap>();
  useImperativeHandle(
    ref,
    () => ({
      moveCamera: (point, move) => moves.make(({ map }) => moveCamera(map, point, move)),
      fitPoints: (points) => moves.make((ready) => fitPoints(ready, points)),
      getVisibleRegion: async () => {
        const ready = moves.getMap();
        if (!ready) throw new Error('The map is not ready');
        return getVisibleRegion(ready.map);
      },
    }),
    [moves],
  );

  const reportPress = useEffectEvent((point: MapPoint) => props.onPress?.(point));
  const reportRest = useEffectEvent(() => props.onCameraMoveEnd?.());
  useEffect(() => {
    const close = openMap(container.current!, initialCamera, (opened) => {
      const { map, shapes } = opened;
      map.on('click', ({ lngLat, point, originalEvent }) => {
        const isOnMarker = originalEvent.target !== map.getCanvas();
        if (!isOnMarker && !shapes.press(point)) reportPress(toPoint(lngLat));
      });
      map.on('moveend', () => reportRest());
      setBrowserMap(opened);
      moves.setMap(opened);
      // Like on the phone, the initial position also calls `onCameraMoveEnd`.
      if (!map.isMoving()) reportRest();
    });
    return () => {
      moves.setMap(undefined);
      close();
    };
  }, [initialCamera, moves]);

  // Before the browser shows the map: its style is light.
  useLayoutEffect(() => browserMap?.recolor(mapStyle, isNight), [browserMap, isNight, mapStyle]);
  useEffect(() => {
    if (browserMap) switchGestures(browserMap.map, { scroll, zoom, rotate, tilt });
  }, [browserMap, rotate, scroll, tilt, zoom]);

  return (
    <View style={[styles.map, props.style]} testID={props.testID}>
      <div
        ref={container}
        inert={isPicture}
        // "hidden" would scroll to a focused marker. The map is invisible until its colours are set.
        style={{
          position: 'absolute',
          inset: 0,
          overflow: 'clip',
          opacity: browserMap ? 1 : 0,
          transition: 'opacity 200ms',
        }}
      />
      {browserMap && (
        <BrowserMapContext value={browserMap}>
          {props.isUserShown && <UserPosition accuracyColor={props.accuracyColor} />}
          {props.children}
        </BrowserMapContext>
      )}
    </View>
  );
}

export function ClusteredMapView<Entry extends ClusterEntry>({
  entries,
  clusterColor,
  renderMarker,
  ...props
}: ClusteredMapProps<Entry>) {
  return (
    <MapView {...props}>
      <Clusters clusterColor={clusterColor} entries={entries} renderMarker={renderMarker} />
    </MapView>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
