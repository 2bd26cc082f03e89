import type { ReactElement } from 'react';

import { SectionErrorBoundary } from '@/ui/kit/boundaries/SectionErrorBoundary';

type RenderRow<Info> = (info: Info) => ReactElement | null;

/** A separate component, so that the boundary above also catches errors thrown by `renderRow`. */
const Row = <Info,>({ renderRow, info }: { renderRow: RenderRow<Info>; info: Info }) => renderRow(info);

const safeRenderers = new WeakMap<RenderRow<never>, RenderRow<never>>();

/** Wraps the `renderItem` of a list: a row that fails to render is left out, and the others stay. */
export function toSafeRows<Info extends { item: unknown }>(renderRow: RenderRow<Info>): RenderRow<Info> {
  const known = safeRenderers.get(renderRow) as RenderRow<Info> | undefined;
  if (known) return known;
  const renderSafely: RenderRow<Info> = (info) => (
    <SectionErrorBoundary data={info.item}>
      <Row renderRow={renderRow} info={info} />
    </SectionErrorBoundary>
  );
  // Cached, because a list re-renders all its rows when the function changes.
  safeRenderers.set(renderRow, renderSafely);
  return renderSafely;
}
