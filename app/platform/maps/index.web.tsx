import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { readBuildSetting } from '../buildConfig';
import {
  type BrowserMap,
  BrowserMapContext,
  fromLibraryZoom,
  toLibraryZoom,
  toLngLat,
  useBrowserMap,
} from './browserMap';
import { Marker } from './browserMarker';
import { clusterEntries } from './clusterEntries';
import { addMapStyles } from './mapStyles';
import type { ClusteredMapProps, ClusterEntry, MapHandle, MapPoint, MapProps, StartMaps } from './types';
import { UserPosition } from './UserPosition';

export { Marker } from './browserMarker';
export { Circle, Polygon, Polyline } from './browserShapes';

// The browser's map needs no key, only the address of its style.
export const startMaps: StartMaps = () => {};

const toPoint = ({ lat, lng }: { lat: number; lng: number }): MapPoint => ({ lat, lon: lng });

function useMapHandle(ref: Ref<MapHandle> | undefined, browserMap: BrowserMap | null) {
  useImperativeHandle(ref, () => ({
    moveCamera: (point, { zoom = 10, azimuth = 0, tilt = 0, duration = 0 } = {}) => {
      const camera = {
        center: toLngLat(point),
        zoom: toLibraryZoom(zoom),
        bearing: azimuth,
        pitch: tilt,
      };
      browserMap?.map.easeTo({ ...camera, duration: duration * 1000 });
    },
    fitPoints: (points) => {
      if (!browserMap || points.length === 0) return;
      const bounds = new browserMap.library.LngLatBounds();
      points.forEach((point) => bounds.extend(toLngLat(point)));
      browserMap.map.fitBounds(bounds, { padding: 48, maxZoom: 14, duration: 700 });
    },
    getVisibleRegion: async () => {
      if (!browserMap) throw new Error('The map is not ready');
      const bounds = browserMap.map.getBounds();
      return {
        bottomLeft: toPoint(bounds.getSouthWest()),
        bottomRight: toPoint(bounds.getSouthEast()),
        topLeft: toPoint(bounds.getNorthWest()),
        topRight: toPoint(bounds.getNorthEast()),
      };
    },
  }));
}

export function MapView({ ref, ...props }: MapProps) {
  const container = useRef<HTMLDivElement>(null);
  const [browserMap, setBrowserMap] = useState<BrowserMap | null>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useMapHandle(ref, browserMap);

  useEffect(() => {
    let isOver = false;
    let remove = () => {};
    const start = async () => {
      const library = await import('maplibre-gl');
      if (isOver || !container.current) return;
      addMapStyles();
      const { initialCamera } = latest.current;
      const map = new library.Map({
        container: container.current,
        style: readBuildSetting('REACT_MAP_STYLE_URL'),
        center: toLngLat(initialCamera),
        zoom: toLibraryZoom(initialCamera.zoom),
        attributionControl: { compact: false },
      });
      remove = () => map.remove();
      map.on('load', () => setBrowserMap({ library, map }));
      map.on('click', ({ lngLat }) => latest.current.onPress?.(toPoint(lngLat)));
      map.on('moveend', () => latest.current.onCameraMoveEnd?.());
    };
    // Without its code or its style the map stays an empty area; the screen around it works on.
    start().catch(() => {});
    return () => {
      isOver = true;
      remove();
    };
  }, []);

  return (
    <View style={[styles.box, props.style]}>
      <div
        ref={container}
        style={{ height: '100%', overflow: 'hidden', position: 'relative', width: '100%' }}
      />
      {browserMap ? (
        <BrowserMapContext value={browserMap}>
          {props.isUserShown ? <UserPosition accuracyColor={props.accuracyColor} /> : null}
          {props.children}
        </BrowserMapContext>
      ) : null}
    </View>
  );
}

type ClustersProps<Entry extends ClusterEntry> = Pick<
  ClusteredMapProps<Entry>,
  'entries' | 'clusterColor' | 'renderMarker'
>;

function Clusters<Entry extends ClusterEntry>({ entries, clusterColor, renderMarker }: ClustersProps<Entry>) {
  const { library, map } = useBrowserMap();
  const [libraryZoom, setLibraryZoom] = useState(map.getZoom());
  useEffect(() => {
    const follow = () => setLibraryZoom(map.getZoom());
    map.on('zoomend', follow);
    return () => {
      map.off('zoomend', follow);
    };
  }, [map]);

  const spread = (points: MapPoint[]) => {
    const bounds = new library.LngLatBounds();
    points.forEach((point) => bounds.extend(toLngLat(point)));
    map.fitBounds(bounds, { padding: 96, maxZoom: 16 });
  };
  return clusterEntries(entries, fromLibraryZoom(libraryZoom)).map(({ point, members }) => {
    const [first] = members;
    if (first && members.length === 1) return renderMarker(first.entry, first.index);
    return (
      <Marker
        key={`cluster ${point.lat} ${point.lon}`}
        onPress={() => spread(members.map(({ entry }) => entry.point))}
        point={point}
      >
        <div style={{ ...clusterStyle, backgroundColor: clusterColor }}>{members.length}</div>
      </Marker>
    );
  });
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

const clusterStyle = {
  alignItems: 'center',
  borderRadius: 20,
  color: '#FFFFFF',
  display: 'flex',
  font: '600 14px sans-serif',
  height: 40,
  justifyContent: 'center',
  width: 40,
} as const;

const styles = StyleSheet.create({ box: { flex: 1 } });
