import { type Ref, useImperativeHandle, useRef } from 'react';

import { withinTime } from '../withinTime';
import { getMapSdk, type SdkMapHandle, type SdkMapProps } from './mapSdk';
import type {
  CircleProps,
  ClusteredMapProps,
  ClusterEntry,
  MapHandle,
  MapProps,
  MarkerProps,
  PolygonProps,
  PolylineProps,
  StartMaps,
} from './types';

const CENTRE = { x: 0.5, y: 0.5 };

export const startMaps: StartMaps = (key) => {
  if (key)
    getMapSdk()
      .YamapInstance.init(key)
      .catch(() => {});
};

function useSdkHandle(ref: Ref<MapHandle> | undefined) {
  const sdkRef = useRef<SdkMapHandle>(null);
  useImperativeHandle(ref, () => ({
    moveCamera: (point, { zoom = 10, azimuth = 0, tilt = 0, duration = 0 } = {}) =>
      sdkRef.current?.setCenter(point, zoom, azimuth, tilt, duration),
    fitPoints: (points) => sdkRef.current?.fitMarkers(points),
    getVisibleRegion: () =>
      withinTime(new Promise((resolve) => sdkRef.current?.getVisibleRegion(resolve)), 5_000, 'The map'),
  }));
  return sdkRef;
}

const toSdkProps = (props: Omit<MapProps, 'ref' | 'children'>): SdkMapProps => ({
  style: props.style,
  initialRegion: { ...props.initialCamera, azimuth: 0, tilt: 0 },
  mapStyle: props.mapStyle,
  nightMode: props.isNight,
  showUserPosition: props.isUserShown,
  userLocationAccuracyFillColor: props.accuracyColor,
  userLocationAccuracyStrokeWidth: 0,
  onMapPress: ({ nativeEvent: { lat, lon } }) => props.onPress?.({ lat, lon }),
  onCameraPositionChangeEnd: () => props.onCameraMoveEnd?.(),
});

export function MapView({ ref, children, ...props }: MapProps) {
  const { Yamap } = getMapSdk();
  const sdkRef = useSdkHandle(ref);
  return (
    <Yamap {...toSdkProps(props)} ref={sdkRef}>
      {children}
    </Yamap>
  );
}

export function ClusteredMapView<Entry extends ClusterEntry>({
  ref,
  entries,
  clusterColor,
  renderMarker,
  ...props
}: ClusteredMapProps<Entry>) {
  const { ClusteredYamap } = getMapSdk();
  const sdkRef = useSdkHandle(ref);
  return (
    <ClusteredYamap
      {...toSdkProps(props)}
      clusterColor={clusterColor}
      clusteredMarkers={entries.map((entry) => ({ point: entry.point, data: entry }))}
      ref={sdkRef}
      renderMarker={({ data }, index) => renderMarker(data as Entry, index)}
    />
  );
}

export function Marker({ image, anchor = CENTRE, ...props }: MarkerProps) {
  const Sdk = getMapSdk().Marker;
  return <Sdk {...props} anchor={anchor} source={image} />;
}

export function Circle(props: CircleProps) {
  const Sdk = getMapSdk().Circle;
  return <Sdk {...props} />;
}

export function Polygon(props: PolygonProps) {
  const Sdk = getMapSdk().Polygon;
  return <Sdk {...props} />;
}

export function Polyline({ color, width, ...props }: PolylineProps) {
  const Sdk = getMapSdk().Polyline;
  return <Sdk {...props} strokeColor={color} strokeWidth={width} />;
}
