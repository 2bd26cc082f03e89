import type { LocalizedStrings } from '@/services/locale/localizedStrings';
import { pluralize } from '@/ui/text/pluralize';

import type { MaintenanceRegulation } from '../../regulationQueries';

const MONTHS_PER_YEAR = 12;

type AgeTexts = Pick<LocalizedStrings, 'common' | 'historyTO'>;

/** "6 months", "2 years"; for an upcoming maintenance "turned 2 years". */
export function getMaintenanceRegulationTimeCondition(
  { common, historyTO }: AgeTexts,
  months = 0,
  isUpcoming = false,
): string {
  const count = months >= MONTHS_PER_YEAR ? Math.trunc(months / MONTHS_PER_YEAR) : months;
  const age = pluralize(count, months >= MONTHS_PER_YEAR ? common.yearForms : common.monthForms, true);
  return isUpcoming ? `${pluralize(count, historyTO.ageBecomeForms)} ${age}` : age;
}

/** "5 months", "1.5 years": from one year on, rounded to half a year. */
export const getCarAgeText = ({ common }: AgeTexts, months: number): string =>
  months < MONTHS_PER_YEAR
    ? pluralize(months, common.monthForms, true)
    : pluralize(Math.round((months / MONTHS_PER_YEAR) * 2) / 2, common.yearForms, true);

/** The title above the dot of the next maintenance. */
export const getDotTitle = (
  { common }: AgeTexts,
  { maintenanceNumber, pastMonths }: MaintenanceRegulation,
): string =>
  maintenanceNumber < 1
    ? pluralize(pastMonths, common.monthForms, true)
    : pluralize(Math.floor(pastMonths / MONTHS_PER_YEAR), common.yearForms, true);
