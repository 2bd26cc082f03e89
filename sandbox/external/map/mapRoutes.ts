/*
 * Serves a complete map style whose shapes are embedded as GeoJSON. The country and the towns
 * supply lists of points, small helpers turn these into named features, and each layer selects its
 * features by that name. Features and layers are thus tied together only by strings, which have to
 * agree. The finished style is built on the first request and reused afterwards.
 */
import type { FastifyInstance } from 'fastify';

import { drawCountry, locate } from './country';
import type { Point } from './figures';
import { drawTown } from './town';
import { cities, towns } from '../../data/dealers';

/**
 * Four decimals are about 11 metres of latitude, fine enough for this map, and they keep the
 * response much smaller. The plus turns the text of toFixed back into a number.
 */
const shorten = (points: Point[]) => points.map((point) => point.map((degrees) => +degrees.toFixed(4)));

const feature = (name: string, type: string, coordinates: unknown) => ({
  type: 'Feature',
  properties: { name },
  geometry: { type, coordinates },
});
/**
 * A GeoJSON polygon is a list of rings, hence the extra array around the single outline. A line
 * takes its points directly.
 */
const areas = (name: string, rings: Point[][]) =>
  rings.map((ring) => feature(name, 'Polygon', [shorten(ring)]));
const lines = (name: string, courses: Point[][]) =>
  courses.map((course) => feature(name, 'LineString', shorten(course)));
const source = (features: object[]) => ({ type: 'geojson', data: { type: 'FeatureCollection', features } });

/** `stops` are pairs of a zoom level and its value. */
const byZoom = (...stops: number[]) => ['interpolate', ['exponential', 1.4], ['zoom'], ...stops];

/**
 * The shapes of all these layers share one source, so the filter picks those of one kind. The name
 * has to equal the one given to areas or lines in drawStyle, otherwise the layer stays empty.
 */
const layer = (id: string, name: string, minzoom: number) => ({
  id,
  minzoom,
  source: 'ground',
  filter: ['==', ['get', 'name'], name],
});
const fill = (name: string, color: string, minzoom = 0) => ({
  ...layer(name, name, minzoom),
  type: 'fill',
  paint: { 'fill-color': color },
});
/**
 * The id differs from the name where two layers draw the same shapes, such as the casing and the
 * surface of a road. The widths are pairs for byZoom: [9.5, 0.4, 16, 12] means 0.4 pixels at zoom
 * 9.5 and 12 at zoom 16.
 */
const line = (id: string, name: string, color: string, minzoom: number, widths: number[]) => ({
  ...layer(id, name, minzoom),
  type: 'line',
  layout: { 'line-join': 'round' },
  paint: { 'line-color': color, 'line-width': byZoom(...widths) },
});

/** The app recolours layers by their ids. Without `glyphs` the browser uses its own fonts. */
function drawStyle() {
  const country = drawCountry();
  const places = [...cities, ...towns];
  // Cities get a radius of 19 km and towns 9 km. The index tells them apart, so the cities have to
  // come first in the list. It also serves as the seed, which gives each place its own shape.
  const drawnTowns = places.map(({ id }, index) =>
    drawTown(locate(id), index < cities.length ? 19 : 9, index + 1),
  );
  const collectFromTowns = (part: keyof (typeof drawnTowns)[number]) =>
    drawnTowns.flatMap((town) => town[part]);

  // Layers are painted in the order of the list. Parks and waters therefore cover the streets,
  // while avenues and highways cross the water. Each casing precedes its road: at zoom 10 an
  // avenue is 4 pixels wide below and 2.4 above, which leaves a border of 0.8 on each side.
  return {
    version: 8,
    name: 'Sandbox',
    sources: {
      ground: source([
        ...areas('forests', [...country.forests, ...collectFromTowns('forests')]),
        ...areas('built', collectFromTowns('built')),
        ...areas('parks', collectFromTowns('parks')),
        ...areas('waters', [...country.seas, ...collectFromTowns('waters')]),
        ...lines('rivers', country.rivers),
        ...lines('streets', collectFromTowns('streets')),
        ...lines('avenues', collectFromTowns('avenues')),
        ...lines('highways', country.highways),
      ]),
      places: source(places.map(({ id, name }) => feature(name, 'Point', locate(id)))),
    },
    layers: [
      { id: 'land', type: 'background', paint: { 'background-color': '#F2F0EA' } },
      fill('forests', '#E1ECDF'),
      fill('built', '#E8E5DE'),
      line('streets', 'streets', '#FFFFFF', 9.5, [9.5, 0.4, 16, 12]),
      fill('parks', '#CFE3C2', 8),
      fill('waters', '#B4D3EE'),
      line('rivers', 'rivers', '#B4D3EE', 0, [3, 1, 14, 40]),
      line('road-casing', 'avenues', '#C9C4B8', 6, [6, 0.6, 10, 4, 16, 22]),
      line('highway-casing', 'highways', '#C9C4B8', 0, [3, 2.2, 10, 6, 16, 26]),
      line('roads', 'avenues', '#FFFFFF', 7.5, [7.5, 0.6, 10, 2.4, 16, 19]),
      line('highways', 'highways', '#FFFFFF', 0, [3, 0.8, 10, 4, 16, 23]),
      {
        id: 'names',
        type: 'symbol',
        source: 'places',
        maxzoom: 11,
        layout: {
          'text-field': ['get', 'name'],
          'text-font': ['sans-serif'],
          'text-size': byZoom(3, 11, 10, 15),
          'text-anchor': 'top',
          // Below a marker at the centre of the town.
          'text-offset': [0, 1.8],
        },
        paint: { 'text-color': '#5B6270', 'text-halo-color': '#FFFFFF', 'text-halo-width': 1.2 },
      },
    ],
  };
}

/** The map style contains its shapes, so it needs no tiles, fonts or sprites. */
export function addMapRoutes(app: FastifyInstance): void {
  // Kept for the lifetime of the app, so later changes to the places do not reach the map.
  let style: object | undefined;
  app.get('/map/style.json', () => (style ??= drawStyle()));
}
