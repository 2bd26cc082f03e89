import type { ReactElement, ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** In decimal degrees. */
export interface MapPoint {
  lat: number;
  lon: number;
}

export interface MapCamera extends MapPoint {
  zoom: number;
}

export interface CameraMove {
  zoom?: number;
  azimuth?: number;
  tilt?: number;
  /** In seconds; 0 jumps. */
  duration?: number;
}

/** The corners of the area that the map shows. */
export interface VisibleRegion {
  bottomLeft: MapPoint;
  bottomRight: MapPoint;
  topLeft: MapPoint;
  topRight: MapPoint;
}

export interface MapHandle {
  moveCamera(point: MapPoint, move?: CameraMove): void;
  fitPoints(points: MapPoint[]): void;
  /** Rejects while the map is not ready. */
  getVisibleRegion(): Promise<VisibleRegion>;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  initialCamera: MapCamera;
  /** Style rules of the phone's map as JSON text. The browser's map has the style of its address. */
  mapStyle?: string;
  isNight?: boolean;
  isUserShown?: boolean;
  /** Fill of the circle that tells how exact the owner's position is. */
  accuracyColor?: string;
  onPress?: (point: MapPoint) => void;
  /** The camera has come to rest, moved by the owner or by the app. */
  onCameraMoveEnd?: () => void;
  /** Markers and shapes of this module. */
  children?: ReactNode;
}

export interface ClusterEntry {
  point: MapPoint;
}

export interface ClusteredMapProps<Entry extends ClusterEntry> extends Omit<MapProps, 'children'> {
  /** Entries that lie close together at the present zoom are drawn as one disc with their number. */
  entries: readonly Entry[];
  clusterColor: string;
  /** Draws a `Marker` with a key. */
  renderMarker: (entry: Entry, index: number) => ReactElement;
}

export interface MarkerProps {
  point: MapPoint;
  /** Either a picture or drawn children. */
  image?: ImageSourcePropType;
  children?: ReactElement;
  /** The share of the marker's width and height that sits on the point; its centre when absent. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  onPress?: () => void;
}

interface ShapeStyle {
  fillColor?: string;
  strokeColor?: string;
  /** 0 draws no outline. */
  strokeWidth?: number;
}

export interface CircleProps extends ShapeStyle {
  center: MapPoint;
  /** In metres. */
  radius: number;
}

export interface PolygonProps extends ShapeStyle {
  points: MapPoint[];
}

export interface PolylineProps {
  points: MapPoint[];
  color: string;
  width: number;
  onPress?: () => void;
}

/** Once per start and before the first map; nothing happens without a key. */
export type StartMaps = (key: string) => void;
