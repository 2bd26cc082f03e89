// The part of the library's style sheet that our maps need. The whole sheet would be loaded with the
// first page, by everybody.
const rules = `
.maplibregl-canvas, .maplibregl-marker { left: 0; position: absolute; top: 0; }
.maplibregl-canvas-container { touch-action: none; }
.maplibregl-ctrl-bottom-right { bottom: 0; position: absolute; right: 0; z-index: 2; }
.maplibregl-ctrl-attrib { background: rgb(255 255 255 / 60%); color: #333; font: 11px sans-serif; padding: 1px 5px; }
.maplibregl-ctrl-attrib a { color: inherit; }
.maplibregl-ctrl-attrib-button { display: none; }
`;

const ID = 'map-styles';

export function addMapStyles(): void {
  if (document.getElementById(ID)) return;
  const sheet = document.createElement('style');
  sheet.id = ID;
  sheet.textContent = rules;
  document.head.appendChild(sheet);
}
