import type { ClusterEntry, MapPoint } from './types';

const METRES_PER_DEGREE = 111_320;
/** Metres between two entries that have been moved apart: a marker's width at the zoom of a street. */
const SPREAD = 44;

/** Corner number `corner` of a regular figure around the centre, the first in the east. In metres. */
export function getCorner({ lat, lon }: MapPoint, radius: number, corner: number, corners: number): MapPoint {
  const angle = (2 * Math.PI * corner) / corners;
  const latitudes = radius / METRES_PER_DEGREE;
  const longitudes = latitudes / Math.cos((lat * Math.PI) / 180);
  return { lat: lat + latitudes * Math.sin(angle), lon: lon + longitudes * Math.cos(angle) };
}

/** Sets the entries that share a spot in a ring around it, so that each of them can be pressed. */
export function spreadSharedSpots<Entry extends ClusterEntry>(entries: readonly Entry[]): Entry[] {
  const spots = new Map<string, number[]>();
  entries.forEach(({ point }, index) => {
    const spot = `${point.lat.toFixed(5)} ${point.lon.toFixed(5)}`;
    spots.set(spot, [...(spots.get(spot) ?? []), index]);
  });

  const spread = [...entries];
  for (const sharers of spots.values()) {
    if (sharers.length === 1) continue;
    const radius = SPREAD / 2 / Math.sin(Math.PI / sharers.length);
    sharers.forEach((index, corner) => {
      const entry = entries[index]!;
      spread[index] = { ...entry, point: getCorner(entry.point, radius, corner, sharers.length) };
    });
  }
  return spread;
}

/** The heading as the angle nearest to `from`: from 350 to 10 degrees is a turn of 20, not of 340. */
export const getNearestAngle = (from: number, heading: number): number =>
  heading + 360 * Math.round((from - heading) / 360);
