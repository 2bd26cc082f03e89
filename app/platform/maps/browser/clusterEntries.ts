import type { ClusterEntry, MapPoint } from '../types';

export interface Cluster<Entry> {
  point: MapPoint;
  /** Position from `toPixels`. */
  x: number;
  y: number;
  members: { entry: Entry; index: number }[];
}

const CLUSTER_RADIUS_PX = 48;
/** At higher zoom levels every entry has its own marker, like on the phone. */
const LAST_CLUSTERED_ZOOM = 12;
const TILE_SIZE = 256;

/** The position on a map of the whole world at this zoom level, in pixels (Web Mercator). */
export function toPixels({ lat, lon }: MapPoint, zoom: number) {
  const size = TILE_SIZE * 2 ** zoom;
  const sine = Math.sin((lat * Math.PI) / 180);
  return {
    x: size * (lon / 360 + 0.5),
    y: size * (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)),
  };
}

/** Adds each entry to the first cluster that its marker would touch. */
export function clusterEntries<Entry extends ClusterEntry>(
  entries: readonly Entry[],
  zoom: number,
): Cluster<Entry>[] {
  const groups: Cluster<Entry>[] = [];
  entries.forEach((entry, index) => {
    const { x, y } = toPixels(entry.point, zoom);
    const near =
      zoom <= LAST_CLUSTERED_ZOOM &&
      groups.find((group) => Math.hypot(group.x - x, group.y - y) < CLUSTER_RADIUS_PX);
    if (near) near.members.push({ entry, index });
    else groups.push({ x, y, point: entry.point, members: [{ entry, index }] });
  });
  return groups;
}
