/*
 * Checks which colour each kind of layer gets from the style rules, and when the night colours
 * step in. All cases share one set of rules, passed as JSON text as a map would pass it.
 */
import type { MapStyleRule } from '../types';
import { getLayerColors } from './layerColors';

/**
 * The order matters, because the last matching rule wins. A casing matches both `geometry` and
 * `geometry.outline` and gets `kerb`. The last rule needs two tags that no kind of layer has
 * together, so its colour must not appear.
 */
const rules: MapStyleRule[] = [
  { tags: { any: ['land', 'terrain'] }, stylers: { color: 'ground' } },
  { tags: { all: ['poi'] }, elements: ['label.text.fill', 'label.icon'], stylers: { color: 'accent' } },
  { tags: { all: ['road'] }, elements: 'geometry', stylers: { color: 'asphalt' } },
  { tags: { all: ['road'] }, elements: 'geometry.outline', stylers: { color: 'kerb' } },
  { tags: { all: ['road', 'tunnel'] }, stylers: { color: 'never' } },
];
const anyNightColor = expect.stringMatching(/^#/);

// `towns` counts as land, but the `ground` rule names no elements and so is not used for its text.
test.each([
  [{ id: 'land', type: 'background' }, true, { 'background-color': 'ground' }],
  [{ id: 'minor', type: 'line', 'source-layer': 'transportation' }, false, { 'line-color': 'asphalt' }],
  [{ id: 'road-casing', type: 'line' }, false, { 'line-color': 'kerb' }],
  [{ id: 'water', type: 'fill' }, false, { 'fill-color': undefined }],
  [{ id: 'water', type: 'fill' }, true, { 'fill-color': anyNightColor }],
  [{ id: 'poi-names', type: 'symbol' }, false, { 'text-color': 'accent', 'text-halo-color': undefined }],
  [{ id: 'towns', type: 'symbol' }, false, { 'text-color': undefined, 'text-halo-color': undefined }],
  [{ id: 'towns', type: 'symbol' }, true, { 'text-color': anyNightColor, 'text-halo-color': anyNightColor }],
  [{ id: 'relief', type: 'raster' }, true, {}],
])('%j, at night: %s', (layer, isNight, expected) => {
  // The strict comparison tells an undefined colour from an absent property. `createRecolor`
  // restores the layer's own colour only for properties that are listed.
  expect(getLayerColors(layer, JSON.stringify(rules), isNight)).toStrictEqual(expected);
});
