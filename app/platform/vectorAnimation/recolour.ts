import type { ColorFilter } from './types';

type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

/** Lottie colours are red, green, blue and opacity from 0 to 1. */
function toLottieColor(color: string): number[] | undefined {
  const digits = /^#([0-9a-f]{6})([0-9a-f]{2})?$/i.exec(color);
  const parts = `${digits?.[1] ?? ''}${digits?.[2] ?? 'ff'}`.match(/../g);
  return parts?.length === 4 ? parts.map((part) => parseInt(part, 16) / 255) : undefined;
}

/** Returns a copy with this colour in all solid fills ("fl") and strokes ("st"). */
function paint(value: unknown, color: number[]): unknown {
  if (Array.isArray(value)) return value.map((item) => paint(item, color));
  if (!isNode(value)) return value;
  const copy: Node = {};
  for (const [key, item] of Object.entries(value)) copy[key] = paint(item, color);
  if (value.ty === 'fl' || value.ty === 'st') copy.c = { a: 0, k: color };
  return copy;
}

/** lottie-web has no colour filters, so this changes the JSON. Colours must be hexadecimal. */
export function recolour(source: object, filters: ColorFilter[] = []): object {
  const repaint = (layers: unknown) =>
    Array.isArray(layers)
      ? layers.map((layer: unknown) => {
          const filter = filters.find(
            ({ keypath }) => keypath === '*' || (isNode(layer) && keypath === layer.nm),
          );
          const color = filter && toLottieColor(filter.color);
          return color ? paint(layer, color) : layer;
        })
      : layers;

  const animation: Node = { ...source };
  animation.layers = repaint(animation.layers);
  // Precomposed layers are in `assets`.
  if (Array.isArray(animation.assets)) {
    animation.assets = animation.assets.map((asset: unknown) =>
      isNode(asset) ? { ...asset, layers: repaint(asset.layers) } : asset,
    );
  }
  return animation;
}
