import type { LSAdditionalWork } from '@/api/garage/calculatorRecords';

/**
 * `WorkId` → is selected. Always set the whole object: for a path like `auxiliaryWorks.70101`,
 * react-hook-form would create an array with 70102 elements.
 */
export type AuxiliaryWorks = Record<number, boolean>;

export const getTickedWorkIds = (works: AuxiliaryWorks): string[] =>
  Object.entries(works).flatMap(([id, isTicked]) => (isTicked ? id : []));

export const getAuxiliaryWorksString = (works: AuxiliaryWorks | undefined): string | undefined =>
  works && getTickedWorkIds(works).join(',');

/** Returns an entry for each offered work, and drops works that are no longer offered. */
export const keepOfferedWorks = (
  works: AuxiliaryWorks,
  offered: readonly LSAdditionalWork[],
): AuxiliaryWorks =>
  Object.fromEntries(offered.flatMap(({ WorkId }) => (WorkId ? [[WorkId, !!works[WorkId]]] : [])));
