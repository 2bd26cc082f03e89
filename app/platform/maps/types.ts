import type { ReactElement, ReactNode, Ref } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';

/** Degrees. */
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
  /** Seconds. 0 moves without animation. */
  duration?: number;
}

export interface VisibleRegion {
  bottomLeft: MapPoint;
  bottomRight: MapPoint;
  topLeft: MapPoint;
  topRight: MapPoint;
}

/** Can be called before the map is ready: the last movement is then made later. */
export interface MapHandle {
  moveCamera(point: MapPoint, move?: CameraMove): void;
  fitPoints(points: MapPoint[]): void;
  /** Rejects until the map is ready. */
  getVisibleRegion(): Promise<VisibleRegion>;
}

/** All gestures are on by default. */
export interface MapGestures {
  scroll?: boolean;
  zoom?: boolean;
  rotate?: boolean;
  tilt?: boolean;
}

export interface MapProps {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Default: `DEFAULT_CAMERA`. */
  initialCamera?: MapCamera;
  /** If all four are off, the map is only a picture: taps and scrolling reach its parent. */
  gestures?: MapGestures;
  /** A list of `MapStyleRule` as JSON text. */
  mapStyle?: string;
  isNight?: boolean;
  isUserShown?: boolean;
  /** Fill colour of the circle that shows the accuracy of the user's position. */
  accuracyColor?: string;
  onPress?: (point: MapPoint) => void;
  /** Called after each movement, by the user or by the app. */
  onCameraMoveEnd?: () => void;
  /** Only `Marker` and shapes of this module. */
  children?: ReactNode;
}

/** Changes the colour of features with these tags. Later rules have priority. */
export interface MapStyleRule {
  tags: { any?: string[]; all?: string[] };
  /** Parts of a feature, like "geometry.outline". Without it, the whole feature. */
  elements?: string | string[];
  stylers: { color: string };
}

export interface ClusterEntry {
  point: MapPoint;
}

export interface ClusteredMapProps<Entry extends ClusterEntry> extends Omit<MapProps, 'children'> {
  /** Entries that are close together are shown as a circle with their number. */
  entries: readonly Entry[];
  clusterColor: string;
  /**
   * Must return a `Marker` with a key at `entry.point`, which may be moved if entries are at the same place.
   */
  renderMarker: (entry: Entry, index: number) => ReactElement;
}

export interface MarkerProps {
  point: MapPoint;
  /** Use either `image` or `children`. */
  image?: ImageSourcePropType;
  children?: ReactElement;
  /** The position of the point inside the marker, from 0 to 1. Default: the centre. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** Milliseconds of the animation to a new point. Without it, the marker jumps. */
  glideDuration?: number;
  /** Degrees clockwise from north. A marker with a heading rotates with the map. */
  heading?: number;
  /** Milliseconds of the animation to a new heading. */
  turnDuration?: number;
  /** Label for screen readers. */
  label?: string;
  /** `onPress` of the map is not called then. */
  onPress?: () => void;
}

interface ShapeStyle {
  fillColor?: string;
  strokeColor?: string;
  /** 0 means no outline. */
  strokeWidth?: number;
}

export interface CircleProps extends ShapeStyle {
  center: MapPoint;
  /** Metres. */
  radius: number;
}

export interface PolygonProps extends ShapeStyle {
  points: MapPoint[];
}

export interface PolylineProps {
  points: MapPoint[];
  color: string;
  width: number;
  /** `onPress` of the map is not called then. */
  onPress?: () => void;
}

/** Call it once, before the first map. Does nothing without a key. */
export type StartMaps = (key: string) => void;
