import type { ClusterEntry, MapPoint } from './types';

const METRES_PER_DEGREE = 111_320;
/** Distance between two separated markers: the width of a marker at street level. */
const SPREAD_METRES = 44;

/** A corner of a regular polygon around `centre`. Corner 0 is in the east. `radius` is in metres. */
export function getCorner({ lat, lon }: MapPoint, radius: number, corner: number, corners: number): MapPoint {
  const angle = (2 * Math.PI * corner) / corners;
  const latitudes = radius / METRES_PER_DEGREE;
  const longitudes = latitudes / Math.cos((lat * Math.PI) / 180);
  return { lat: lat + latitudes * Math.sin(angle), lon: lon + longitudes * Math.cos(angle) };
}

/** Arranges entries with the same position in a circle, so that each marker can be tapped. */
export function spreadSharedSpots<Entry extends ClusterEntry>(entries: readonly Entry[]): Entry[] {
  const spots = new Map<string, number[]>();
  entries.forEach(({ point }, index) => {
    const spot = `${point.lat.toFixed(5)} ${point.lon.toFixed(5)}`;
    spots.set(spot, [...(spots.get(spot) ?? []), index]);
  });

  const spread = [...entries];
  for (const sharers of spots.values()) {
    if (sharers.length === 1) continue;
    const radius = SPREAD_METRES / 2 / Math.sin(Math.PI / sharers.length);
    sharers.forEach((index, corner) => {
      const entry = entries[index]!;
      spread[index] = { ...entry, point: getCorner(entry.point, radius, corner, sharers.length) };
    });
  }
  return spread;
}

/** Chooses the shorter rotation: from 350 to 10 degrees is a turn of 20, not 340. */
export const getNearestAngle = (from: number, heading: number): number =>
  heading + 360 * Math.round((from - heading) / 360);
