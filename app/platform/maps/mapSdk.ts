import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import type { ImageSourcePropType, NativeSyntheticEvent, StyleProp, ViewStyle } from 'react-native';

import type { CameraMove, MapCamera, MapPoint, VisibleRegion } from './types';

// Types for react-native-yamap-plus 5, because it has none and its sources do not pass our type checks.

export interface SdkMapHandle {
  setCenter(point: MapPoint, zoom?: number, azimuth?: number, tilt?: number, duration?: number): void;
  fitMarkers(points: MapPoint[]): void;
  getVisibleRegion(callback: (region: VisibleRegion) => void): void;
}

export interface SdkMarkerHandle {
  animatedMoveTo(point: MapPoint, milliseconds: number): void;
  animatedRotateTo(angle: number, milliseconds: number): void;
}

export interface SdkMapProps {
  ref?: Ref<SdkMapHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  scrollGesturesDisabled?: boolean;
  zoomGesturesDisabled?: boolean;
  rotateGesturesDisabled?: boolean;
  tiltGesturesDisabled?: boolean;
  onLayout?: () => void;
  initialRegion?: MapCamera & Omit<CameraMove, 'duration'>;
  mapStyle?: string;
  nightMode?: boolean;
  showUserPosition?: boolean;
  userLocationAccuracyFillColor?: string;
  userLocationAccuracyStrokeWidth?: number;
  onMapPress?: (event: NativeSyntheticEvent<MapPoint>) => void;
  onCameraPositionChangeEnd?: () => void;
  children?: ReactNode;
}

interface SdkShapeProps {
  fillColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
  /** Prevents that a tap also reaches the map. */
  handled?: boolean;
  onPress?: () => void;
}

interface MapSdk {
  Yamap: ComponentType<SdkMapProps>;
  ClusteredYamap: ComponentType<
    Omit<SdkMapProps, 'children'> & {
      clusteredMarkers: readonly { point: MapPoint; data: unknown }[];
      clusterColor: string;
      renderMarker: (info: { point: MapPoint; data: unknown }, index: number) => ReactElement;
    }
  >;
  Marker: ComponentType<{
    ref?: Ref<SdkMarkerHandle>;
    style?: StyleProp<ViewStyle>;
    point: MapPoint;
    rotated?: boolean;
    handled?: boolean;
    accessibilityLabel?: string;
    source?: ImageSourcePropType;
    anchor?: { x: number; y: number };
    zIndex?: number;
    onPress?: () => void;
    children?: ReactNode;
  }>;
  Circle: ComponentType<SdkShapeProps & { center: MapPoint; radius: number }>;
  Polygon: ComponentType<SdkShapeProps & { points: MapPoint[] }>;
  Polyline: ComponentType<Omit<SdkShapeProps, 'fillColor'> & { points: MapPoint[] }>;
  YamapInstance: { init(key: string): Promise<void> };
}

/** Loaded by the first map, because importing it throws where its native module is missing, as in tests. */
export const getMapSdk = (): MapSdk => require('react-native-yamap-plus');
