/** GeoJSON coordinates start with the longitude. */
export function getPointFromFeature(feature: { geometry: { coordinates: readonly [number, number] } }) {
  const [lon, lat] = feature.geometry.coordinates;
  return { lon, lat };
}
