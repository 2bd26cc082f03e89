/*
 * Works out a car's base and extended warranty from its purchase date, brand, model family,
 * regulation set and service book. The terms are chosen first, the end of the base warranty
 * follows from them, and the extended warranty starts at that same moment. The current time is a
 * parameter, so the result depends on the arguments alone.
 */
import { addYears } from 'date-fns/addYears';

import type { MaintenanceRegulationSet } from '@/api/content/carRecords';
import type { MaintenanceInfoResponse } from '@/api/users/externalCarRecords';
import type { ClientCar } from '@/features/cars/ClientCar';
import { BrandCodesEnum } from '@/services/constants/brands';

import type { CarWarrantyData } from './CarWarrantyData';
import { getPerformedByColumn, getPurchaseDate } from '../serviceBook';

/** Two of Arvel's model families have their own terms. */
const FAMILY_WITH_GENERAL_TERMS = 1;
const FAMILY_WITH_REDUCED_TERMS = 8;
/**
 * Months count from zero: this is 1 May 2023, and the next date is 1 July 2026. Both comparisons
 * are strict, so a car bought on the day itself gets the newer terms.
 */
const LONG_TERMS_END = new Date(2023, 4, 1);
const REDUCED_TERMS_BEGIN = new Date(2026, 6, 1);
const REDUCED_SUPPORT_YEARS = 2;

const longTerms = { years: 5, millage: 150_000, isReduced: false };
const reducedTerms = { years: 3, millage: 100_000, isReduced: true };

/**
 * The reduced family must be tested first, or the next condition would catch it. For an Arvel of
 * family 5 the date plays no part: with `years` 4 it gets 4 years and 100,000.
 */
function chooseTerms(isArvel: boolean, familyId: number, start: Date, years: number) {
  const ownTerms = { years, millage: 100_000, isReduced: false };
  if (isArvel && familyId === FAMILY_WITH_REDUCED_TERMS)
    return start < REDUCED_TERMS_BEGIN ? longTerms : reducedTerms;
  if (isArvel && familyId !== FAMILY_WITH_GENERAL_TERMS) return ownTerms;
  return start < LONG_TERMS_END ? longTerms : ownTerms;
}

/** The first regulation is the running-in maintenance, so `guarantee` years need one more regulation. */
function lacksMaintenance(
  { regulations, guarantee }: MaintenanceRegulationSet,
  entries: readonly MaintenanceInfoResponse[],
) {
  const performed = getPerformedByColumn(entries);
  // One absent or late maintenance is enough. With `guarantee` 3 the first four regulations are
  // checked.
  return regulations.slice(0, guarantee + 1).some(({ maintenanceNumber }) => {
    const entry = performed.get(maintenanceNumber);
    return !entry || entry.isMissed;
  });
}

/** Null if any data for the warranty is missing. */
export function getCarWarrantyData(
  car: ClientCar | undefined,
  set: MaintenanceRegulationSet | undefined,
  entries: readonly MaintenanceInfoResponse[] | undefined,
  now: Date,
): CarWarrantyData | null {
  const start = getPurchaseDate(car);
  const brandCode = car?.mainInfo?.lsCarTypeId;
  // Zero counts as missing too, so a set with `guarantee` 0 gives no warranty.
  if (!car?.familyId || !start || !brandCode || !set?.guarantee) return null;

  const { years, millage, isReduced } = chooseTerms(
    Number(brandCode) === BrandCodesEnum.Arvel,
    car.familyId,
    start,
    set.guarantee,
  );
  // `addYears` keeps to the end of February: 29.02.2024 plus 3 years is 28.02.2027.
  const end = addYears(start, years);
  const isBaseActive = now < end;
  // The extended warranty depends on the service book. While it is loading, all visits would seem to be missing.
  if (!isBaseActive && !entries) return null;

  // Reduced terms ignore the set's own value: a start on 01.07.2026 gives a base end in 2029 and
  // an extended end in 2031. Zero years give a null end.
  const extendedYears = isReduced ? REDUCED_SUPPORT_YEARS : set.extendedGuarantee;
  return {
    baseGuaranteeStart: start.toISOString(),
    baseGuaranteeEnd: end.toISOString(),
    isBaseActive,
    isExtendedGuaranteeConditionNotMet: lacksMaintenance(set, entries ?? []),
    extendedGuaranteeStart: end.toISOString(),
    extendedGuaranteeEnd: extendedYears ? addYears(end, extendedYears).toISOString() : null,
    millage,
    hasReducedAdditionalSupport: isReduced,
  };
}
