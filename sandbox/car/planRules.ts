import { PreparationCommandTypeEnum, PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';

import { ZeltoCode } from './platform';

const MOST_PLANS = 5;
/** In minutes. */
const LEAST_DISTANCE = 30;

const startTooClose = (a: ZAVPreparationPlan, b: ZAVPreparationPlan) =>
  a.weekDays.some((day) => b.weekDays.includes(day)) && Math.abs(a.startTime - b.startTime) < LEAST_DISTANCE;

/** The code with which a car that holds `plans` refuses a command for a preparation plan, if it does. */
export function judgePlanCommand(plans: ZAVPreparationPlan[], plan: ZAVPreparationPlan): string | undefined {
  const known = plans.find(({ id }) => id === plan.id);
  if (plan.commandType !== PreparationCommandTypeEnum.Set) {
    if (!known) return ZeltoCode.BadParameters;
    const isRunning = known.status === PreparationStatusEnum.Started;
    return isRunning && plan.commandType === PreparationCommandTypeEnum.Delete
      ? ZeltoCode.PlanIsRunning
      : undefined;
  }
  if (!known && plans.length >= MOST_PLANS) return ZeltoCode.TooManyPlans;
  return plans.some((other) => other !== known && startTooClose(other, plan))
    ? ZeltoCode.PlansTooClose
    : undefined;
}
