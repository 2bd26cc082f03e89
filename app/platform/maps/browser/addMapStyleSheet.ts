// Styles for our markers, and the rules of MapLibre's style sheet that we need. The whole style sheet would
// be part of the first page load.
const rules = `
.maplibregl-canvas, .map-markers, .map-markers > * { left: 0; position: absolute; top: 0; }
.maplibregl-canvas { outline: none; z-index: -2; }
.maplibregl-canvas-container { cursor: grab; isolation: isolate; touch-action: none; user-select: none; }
.maplibregl-ctrl-bottom-right { bottom: 0; position: absolute; right: 0; z-index: 2; }
.maplibregl-ctrl-attrib { background: rgb(255 255 255 / 60%); color: #333; font: 11px sans-serif; padding: 1px 5px; }
.maplibregl-ctrl-attrib a { color: inherit; }
.maplibregl-ctrl-attrib-button, .maplibregl-attrib-empty { display: none; }
.map-markers { will-change: transform; }
.map-marker { background: none; border: 0; display: block; padding: 0; pointer-events: none; position: absolute; width: max-content; }
.map-marker > img { display: block; }
button.map-marker { border-radius: 20px; cursor: pointer; pointer-events: auto; }
button.map-marker::before { content: ''; inset: -4px; position: absolute; }
.map-cluster { border: 2px solid #fff; border-radius: 20px; box-shadow: 0 1px 4px rgb(0 0 0 / 30%); box-sizing: border-box; color: #fff; font: 600 14px/36px sans-serif; min-width: 40px; padding: 0 6px; }
.map-own-position { background: #2f7df6; border: 3px solid #fff; border-radius: 50%; box-shadow: 0 1px 4px rgb(0 0 0 / 30%); height: 12px; width: 12px; }
`;

/**
 * Marks the style element in the page, so that a later call can find it.
 */
const ID = 'map-styles';

/**
 * Adds the rules to the page once, however many maps are opened. The element in the document is
 * the only record of this, so no module state has to match it. `openMap` calls this before it
 * creates a map, so the canvas and the marker container have their absolute position from the
 * start.
 */
export function addMapStyleSheet(): void {
  // Closing a map leaves the rules in place. The next map finds them here and adds no second copy.
  if (document.getElementById(ID)) return;
  const sheet = document.createElement('style');
  sheet.id = ID;
  sheet.textContent = rules;
  document.head.appendChild(sheet);
}
