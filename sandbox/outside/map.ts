/*
 * Serves a map style whose roads, parks and water are computed from the centre of each city.
 * `move` turns a distance and an angle into coordinates, `circle` and `river` join such points
 * into outlines, and `polygon` and `line` wrap them as GeoJSON. The style is built once, when the
 * routes are registered, so later changes to `cities` do not show.
 */
import type { FastifyInstance } from 'fastify';

import { type City, cities } from '../data/dealers';

type Point = [longitude: number, latitude: number];

const RING_RADII_KM = [2, 6, 14];
const SPOKES = 12;

/** A map style with its shapes inside: no tiles, fonts or sprites to fetch. */
export function addMapRoutes(app: FastifyInstance): void {
  const fill = (id: string, color: string) => ({
    id,
    type: 'fill',
    source: id,
    paint: { 'fill-color': color },
  });
  // Two layers draw the same `roads` source. The wider one lies below and shows as a rim. A
  // `width` of 2 grows from 0.5 pixels at zoom 8 to 6 at zoom 16.
  const roads = (id: string, color: string, width: number) => ({
    id,
    type: 'line',
    source: 'roads',
    layout: { 'line-cap': 'round', 'line-join': 'round' },
    paint: {
      'line-color': color,
      'line-width': ['interpolate', ['linear'], ['zoom'], 8, width / 4, 16, width * 3],
    },
  });
  // The map opens on the first city, so `cities` must not be empty.
  const style = {
    version: 8,
    name: 'Sandbox',
    center: [cities[0]!.longitude, cities[0]!.latitude],
    zoom: 10,
    sources: {
      built: source(cities.map((city) => polygon(circle(city, 15)))),
      parks: source(
        cities.flatMap((city) => [45, 160, 250].map((angle) => polygon(circle(city, 1.6, angle, 9)))),
      ),
      water: source(cities.map((city) => polygon(river(city)))),
      roads: source(
        cities.flatMap((city) => [
          ...RING_RADII_KM.map((radius) => line(circle(city, radius))),
          ...Array.from({ length: SPOKES }, (_, i) => (i * 360) / SPOKES).map((angle) =>
            line([move(city, 2, angle), move(city, 40, angle)]),
          ),
        ]),
      ),
    },
    layers: [
      { id: 'land', type: 'background', paint: { 'background-color': '#F2F0EA' } },
      fill('built', '#E8E5DE'),
      fill('parks', '#CFE3C2'),
      fill('water', '#AECFE6'),
      roads('road-edges', '#C9C4B8', 3),
      roads('road-tops', '#FFFFFF', 2),
    ],
  };
  app.get('/map/style.json', () => style);
}

const source = (features: object[]) => ({ type: 'geojson', data: { type: 'FeatureCollection', features } });
const feature = (type: string, coordinates: unknown) => ({
  type: 'Feature',
  properties: {},
  geometry: { type, coordinates },
});
/**
 * GeoJSON expects a list of rings, the outer one first, hence the extra array.
 */
const polygon = (ring: Point[]) => feature('Polygon', [ring]);
const line = (points: Point[]) => feature('LineString', points);

/** The point `km` away from the city's centre. */
function move(city: City, km: number, angle: number): Point {
  // Angle 0 points north and 90 east, so the cosine belongs to the latitude.
  const radians = (angle * Math.PI) / 180;
  const latitude = city.latitude + (km / 111) * Math.cos(radians);
  // Degrees of longitude shrink towards the poles: at latitude 60 one is 55.5 km, so 10 km east
  // adds about 0.18 degrees.
  const kmPerDegree = 111 * Math.cos((city.latitude * Math.PI) / 180);
  return [city.longitude + (km / kmPerDegree) * Math.sin(radians), latitude];
}

/**
 * `angle` and `offsetKm` shift the centre: a park has a radius of 1.6 km and lies 9 km from the
 * city's centre.
 */
function circle(city: City, radiusKm: number, angle = 0, offsetKm = 0): Point[] {
  const [longitude, latitude] = move(city, offsetKm, angle);
  const centre = { ...city, longitude, latitude };
  // 48 steps of 7.5 degrees. The remainder makes point 49 equal the first exactly, which closes
  // the ring.
  return Array.from({ length: 49 }, (_, index) => move(centre, radiusKm, (index % 48) * 7.5));
}

/** A winding band from west to east through the centre. */
function river(city: City): Point[] {
  const bank = (shiftKm: number) =>
    Array.from({ length: 61 }, (_, index) => {
      const [longitude] = move(city, index - 30, 90);
      const [, latitude] = move(city, 1.5 * Math.sin(index / 3) + shiftKm, 0);
      return [longitude, latitude] as Point;
    });
  const north = bank(0.15);
  // The south bank runs backwards, so that the outline goes around the water instead of crossing
  // it. The first point is repeated to close the ring.
  return [...north, ...bank(-0.15).reverse(), north[0]!];
}
