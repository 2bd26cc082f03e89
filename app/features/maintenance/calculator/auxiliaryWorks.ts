import type { LSAdditionalWork } from '@/api/garage/calculatorRecords';

/** Ticks by `WorkId`. Replaced as a whole with each change: a form would make a huge list of a numeric path. */
export type AuxiliaryWorks = Record<number, boolean>;

export const getTickedWorkIds = (works: AuxiliaryWorks): string[] =>
  Object.entries(works).flatMap(([id, isTicked]) => (isTicked ? id : []));

export const getAuxiliaryWorksString = (works: AuxiliaryWorks | undefined): string | undefined =>
  works && getTickedWorkIds(works).join(',');

/** An entry for each offered work; what is no longer offered loses its tick. */
export const keepOfferedTicks = (
  works: AuxiliaryWorks,
  offered: readonly LSAdditionalWork[],
): AuxiliaryWorks =>
  Object.fromEntries(offered.flatMap(({ WorkId }) => (WorkId ? [[WorkId, !!works[WorkId]]] : [])));
