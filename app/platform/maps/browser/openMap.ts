import type { Map, StyleSpecification } from 'maplibre-gl';

import { readBuildSetting } from '../../buildConfig';
import type { MapCamera } from '../types';
import { addMapStyleSheet } from './addMapStyleSheet';
import { type BrowserMap, toLibraryZoom, toLngLat } from './browserMap';
import { getLayerColors } from './layerColors';
import { MarkerLayer } from './MarkerLayer';
import { ShapeLayer } from './ShapeLayer';

const BARE_GROUND: StyleSpecification = {
  version: 8,
  sources: {},
  layers: [{ id: 'land', type: 'background', paint: { 'background-color': '#F2F0EA' } }],
};

function createRecolor(map: Map): BrowserMap['recolor'] {
  const { layers } = map.getStyle();
  return (mapStyle, isNight) => {
    for (const layer of layers) {
      const own: Record<string, unknown> = layer.paint ?? {};
      for (const [property, color] of Object.entries(getLayerColors(layer, mapStyle, isNight))) {
        // Otherwise a dark map fades in from the light colours of its style.
        map.setPaintProperty(layer.id, `${property}-transition`, { duration: 0 });
        map.setPaintProperty(layer.id, property, color ?? own[property]);
      }
    }
  };
}

/** Loads the library and the style, and then calls `onReady`. Returns a function that removes the map. */
export function openMap(
  container: HTMLElement,
  camera: MapCamera,
  onReady: (map: BrowserMap) => void,
): () => void {
  let isClosed = false;
  let remove = () => {};

  const open = async () => {
    const library = await import('maplibre-gl');
    if (isClosed) return;
    addMapStyleSheet();
    const map = new library.Map({
      container,
      style: readBuildSetting('REACT_MAP_STYLE_URL') || BARE_GROUND,
      center: toLngLat(camera),
      zoom: toLibraryZoom(camera.zoom),
      attributionControl: { compact: false },
      renderWorldCopies: false,
    });
    remove = () => map.remove();

    let hasStyle = false;
    // If the style cannot be loaded, use an empty one, so that markers are still visible.
    map.on('error', () => {
      if (!hasStyle && !isClosed) map.setStyle(BARE_GROUND, { diff: false });
    });
    void map.once('style.load', () => {
      hasStyle = true;
      const recolor = createRecolor(map);
      onReady({ library, map, recolor, markers: new MarkerLayer(map), shapes: new ShapeLayer(map) });
    });
  };
  // If the library cannot be loaded, or without WebGL, the map stays empty. The rest of the screen works.
  open().catch(() => {});

  return () => {
    isClosed = true;
    remove();
  };
}
