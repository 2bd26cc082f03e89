import type { ClusterEntry, MapPoint } from '../types';

export interface Cluster<Entry> {
  point: MapPoint;
  /** See `toPixels`. */
  x: number;
  y: number;
  members: { entry: Entry; index: number }[];
}

/** In pixels. */
const CLUSTER_RADIUS = 48;
/** As on the phone, every entry has its own marker from the next zoom on. */
const LAST_CLUSTERED_ZOOM = 12;
const TILE_SIZE = 256;

/** Place on the whole world's map at this zoom, in pixels (web Mercator). */
export function toPixels({ lat, lon }: MapPoint, zoom: number) {
  const size = TILE_SIZE * 2 ** zoom;
  const sine = Math.sin((lat * Math.PI) / 180);
  return {
    x: size * (lon / 360 + 0.5),
    y: size * (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)),
  };
}

/** Joins each entry to the first group that it would touch on the screen. */
export function clusterEntries<Entry extends ClusterEntry>(
  entries: readonly Entry[],
  zoom: number,
): Cluster<Entry>[] {
  const groups: Cluster<Entry>[] = [];
  entries.forEach((entry, index) => {
    const { x, y } = toPixels(entry.point, zoom);
    const near =
      zoom <= LAST_CLUSTERED_ZOOM &&
      groups.find((group) => Math.hypot(group.x - x, group.y - y) < CLUSTER_RADIUS);
    if (near) near.members.push({ entry, index });
    else groups.push({ x, y, point: entry.point, members: [{ entry, index }] });
  });
  return groups;
}
