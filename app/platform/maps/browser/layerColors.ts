import type { MapStyleRule } from '../types';

interface Layer {
  id: string;
  type: string;
  'source-layer'?: string;
}

/** Detects what a layer shows by its name in common vector styles. The first match is used. */
const kinds = [
  { name: /water|river|ocean/, tags: ['water'], night: '#101E34' },
  { name: /park/, tags: ['park'], night: '#24352D' },
  { name: /wood|forest|grass|landcover/, tags: ['vegetation'], night: '#232F33' },
  { name: /building/, tags: ['structure', 'building'], night: '#323945' },
  { name: /road|street|highway|transportation/, tags: ['road'], night: '#3C4452' },
  { name: /boundary|admin/, tags: ['admin'], night: '#4E5665' },
  { name: /poi/, tags: ['poi'], night: '#323945' },
  { name: /built|landuse/, tags: ['structure', 'building'], night: '#2B313D' },
  { name: /./, tags: ['landscape', 'land'], night: '#242935' },
];

const NIGHT_TEXT = '#C3C8D4';
const NIGHT_SHADOW = '#1A1E25';

function findColor(rules: MapStyleRule[], tags: string[], element: string): string | undefined {
  const has = (tag: string) => tags.includes(tag);
  return rules.findLast(
    ({ tags: { any, all }, elements = '' }) =>
      (any?.some(has) ?? true) &&
      (all?.every(has) ?? true) &&
      [elements].flat().some((part) => element.startsWith(part)),
  )?.stylers.color;
}

/**
 * The colours of a layer, by paint property. The style rules of the phone's map come first, then the colours
 * for night. Undefined keeps the colour of the layer.
 */
export function getLayerColors(
  layer: Layer,
  mapStyle: string | undefined,
  isNight: boolean,
): Record<string, string | undefined> {
  const rules = JSON.parse(mapStyle ?? '[]') as MapStyleRule[];
  const name = `${layer.id} ${layer['source-layer'] ?? ''}`;
  const { tags, night } = kinds.find((kind) => kind.name.test(name))!;
  const atNight = (color: string) => (isNight ? color : undefined);

  if (layer.type === 'symbol') {
    // Only rules for labels: general rules would give the text the colour of the background.
    const labelRules = rules.filter(({ elements }) => elements);
    return {
      'text-color': findColor(labelRules, tags, 'label.text.fill') ?? atNight(NIGHT_TEXT),
      'text-halo-color': atNight(NIGHT_SHADOW),
    };
  }
  if (!['background', 'fill', 'fill-extrusion', 'line'].includes(layer.type)) return {};

  const isOutline = /casing|outline|boundary|admin/.test(name);
  const color = findColor(rules, tags, isOutline ? 'geometry.outline' : 'geometry.fill');
  return { [`${layer.type}-color`]: color ?? atNight(night) };
}
