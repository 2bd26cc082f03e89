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

/** A move that is asked for before the map is there is made once it is; the last one counts. */
export interface MapHandle {
  moveCamera(point: MapPoint, move?: CameraMove): void;
  fitPoints(points: MapPoint[]): void;
  /** Rejects while the map is not ready. */
  getVisibleRegion(): Promise<VisibleRegion>;
}

/** Each is on unless it is switched off. */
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
  /** `DEFAULT_CAMERA` when absent. */
  initialCamera?: MapCamera;
  /** With all four off the map is a picture: presses and scrolling go to what lies around it. */
  gestures?: MapGestures;
  /** A list of `MapStyleRule` as JSON text. */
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

/** Colours the features that carry the tags. Later rules win. */
export interface MapStyleRule {
  tags: { any?: string[]; all?: string[] };
  /** The parts of a feature, such as "geometry.outline"; all of it when absent. */
  elements?: string | string[];
  stylers: { color: string };
}

export interface ClusterEntry {
  point: MapPoint;
}

export interface ClusteredMapProps<Entry extends ClusterEntry> extends Omit<MapProps, 'children'> {
  /** Entries that lie close together at the present zoom are drawn as one disc with their number. */
  entries: readonly Entry[];
  clusterColor: string;
  /** Draws a `Marker` with a key at `entry.point`, which is moved a little where entries share a spot. */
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
  /** Milliseconds in which the marker travels to a new point; it jumps when absent. */
  glideDuration?: number;
  /** In degrees from the north, clockwise. A marker that has one turns with the map. */
  heading?: number;
  /** Milliseconds in which the marker turns to a new heading. */
  turnDuration?: number;
  /** What a screen reader calls it. */
  label?: string;
  /** Such a press is not one on the map. */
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
  /** Such a press is not one on the map. */
  onPress?: () => void;
}

/** Once per start and before the first map; nothing happens without a key. */
export type StartMaps = (key: string) => void;
