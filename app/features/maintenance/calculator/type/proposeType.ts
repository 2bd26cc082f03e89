import type { LSMaintenanceKind } from '@/api/garage/calculatorRecords';

import type { CalculatorTOFormValues, FormChanges } from '../calculatorForm';

/** "Monthes" is in months, "Mileage" in thousands of km. */
type Scale = 'Monthes' | 'Mileage';
type Types = readonly LSMaintenanceKind[];

export const toTypeFields = (type: LSMaintenanceKind | undefined): FormChanges =>
  type ? { toTypeId: type.ServiceBookColumnId || null, serviceBookId: type.ServiceBookId || null } : {};

/** Fills in the due type, the age and the mileage that the dealer system knows for the user's own car. */
export function getDueType(types: Types): FormChanges {
  const due = types.find(({ IsSelected }) => IsSelected);
  if (!due) return {};
  return {
    ...toTypeFields(due),
    usageYears: Math.round((due.CurrentCarAge || due.Monthes || 0) / 12) || null,
    mileage: Math.round((due.CurrentCarMileage || due.Mileage || 0) * 1000) || null,
  };
}

function getBounds(types: Types, scale: Scale) {
  const values = types.flatMap((type) => type[scale] || []);
  return { least: Math.min(...values), most: Math.max(0, ...values) };
}

function toMonths(types: Types, years: number): number {
  const { least, most } = getBounds(types, 'Monthes');
  const months = Math.ceil(years) * 12 || least;
  return months > most ? most : Math.max(months, least);
}

function toThousands(types: Types, km: number): number {
  const { least, most } = getBounds(types, 'Mileage');
  const thousands = km / 1000;
  if (thousands > most) return most;
  return thousands <= least ? least : Math.ceil(thousands / 10) * 10;
}

/**
 * Proposes a type after the user has changed the age (`changed` is "Monthes") or the mileage. If the two
 * match different types, the later one wins. Returns undefined if the current type stays.
 */
export function proposeType(
  types: Types,
  changed: Scale,
  { usageYears, mileage, toTypeId }: Pick<CalculatorTOFormValues, 'usageYears' | 'mileage' | 'toTypeId'>,
): LSMaintenanceKind | undefined {
  const other: Scale = changed === 'Monthes' ? 'Mileage' : 'Monthes';
  const wanted = {
    Monthes: toMonths(types, Number(usageYears)),
    Mileage: toThousands(types, Number(mileage)),
  };
  const typeBy = (scale: Scale) => types.find((type) => type[scale] === wanted[scale]) ?? types[0];
  const size = (type: LSMaintenanceKind | undefined, scale: Scale) => type?.[scale] ?? 0;

  const current = types.find(({ ServiceBookColumnId }) => ServiceBookColumnId === toTypeId);
  if (!current) return typeBy(changed);
  if (current[changed] === wanted[changed])
    return wanted[other] > size(current, other) ? typeBy(other) : undefined;

  const candidate = typeBy(changed);
  if (current[other] === wanted[other])
    return size(candidate, changed) > size(current, changed) ? candidate : undefined;
  return size(typeBy(other), changed) < size(candidate, changed) ? candidate : typeBy(other);
}
