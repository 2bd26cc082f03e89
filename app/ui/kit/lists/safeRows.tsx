import type { ReactElement } from 'react';

import { DrawingBoundary } from '@/ui/kit/boundaries/DrawingBoundary';

type RenderRow<Info> = (info: Info) => ReactElement | null;

/** A component of its own, so that the boundary above also catches what `draw` itself throws. */
const Row = <Info,>({ draw, info }: { draw: RenderRow<Info>; info: Info }) => draw(info);

const safeRenderers = new WeakMap<RenderRow<never>, RenderRow<never>>();

/** The `renderItem` of a list, after which a row that cannot be drawn is missing and the others stay. */
export function toSafeRows<Info extends { item: unknown }>(draw: RenderRow<Info>): RenderRow<Info> {
  const known = safeRenderers.get(draw) as RenderRow<Info> | undefined;
  if (known) return known;
  const drawSafely: RenderRow<Info> = (info) => (
    <DrawingBoundary data={info.item}>
      <Row draw={draw} info={info} />
    </DrawingBoundary>
  );
  // A list draws all its rows anew for a new function.
  safeRenderers.set(draw, drawSafely);
  return drawSafely;
}
