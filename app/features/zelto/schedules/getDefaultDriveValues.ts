import { addMinutes } from 'date-fns/addMinutes';

import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { getConfigWeekdays, getSetWeekDays } from './planTimes';
import { getStartOfWeekLocal, getStartOfWeekUTC } from './timeZone';

/** Initial form values in local time, of the given plan or a new one. */
export const getDefaultDriveValues = (plan?: ZAVSchedulePlan) => ({
  isEnabled: plan?.isEnabled ?? true,
  startTime: plan ? addMinutes(getStartOfWeekUTC(), plan.startTime) : getStartOfWeekLocal(),
  weekdays: getConfigWeekdays(getSetWeekDays(plan)),
});
