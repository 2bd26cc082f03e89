import type { LocalizedStrings } from '@/services/locale/localizedStrings';
import { pluralize } from '@/ui/text/pluralize';

import type { MaintenanceRegulation } from '../../regulationQueries';

const YEAR = 12;

type AgeTexts = Pick<LocalizedStrings, 'common' | 'historyTO'>;

/** "6 months", "2 years"; for an upcoming maintenance "turned 2 years". */
export function getMaintenanceRegulationTimeCondition(
  { common, historyTO }: AgeTexts,
  months = 0,
  isUpcoming = false,
): string {
  const count = months >= YEAR ? Math.trunc(months / YEAR) : months;
  const age = pluralize(count, months >= YEAR ? common.yearForms : common.monthForms, true);
  return isUpcoming ? `${pluralize(count, historyTO.ageBecomeForms)} ${age}` : age;
}

/** In months, and from the first year on to the nearest half year. */
export const getCarAgeText = ({ common }: AgeTexts, months: number): string =>
  months < YEAR
    ? pluralize(months, common.monthForms, true)
    : pluralize(Math.round((months / YEAR) * 2) / 2, common.yearForms, true);

/** Over the dot of the next maintenance. */
export const getDotTitle = (
  { common }: AgeTexts,
  { maintenanceNumber, pastMonths }: MaintenanceRegulation,
): string =>
  maintenanceNumber < 1
    ? pluralize(pastMonths, common.monthForms, true)
    : pluralize(Math.floor(pastMonths / YEAR), common.yearForms, true);
