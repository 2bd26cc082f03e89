/** GeoJSON names the longitude first. */
export function getPointFromFeature(feature: { geometry: { coordinates: readonly [number, number] } }) {
  const [lon, lat] = feature.geometry.coordinates;
  return { lon, lat };
}
