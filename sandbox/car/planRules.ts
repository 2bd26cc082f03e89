/*
 * Decides whether a car's list of preparation plans allows a command. Set is checked against the
 * number of plans and the distance between starts; other commands need a plan that exists, and
 * Delete one that is not running.
 */
import { PreparationCommandTypeEnum, PreparationStatusEnum } from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan } from '@/platform/telematicsSdk/types';

import { ZeltoCode } from './platform';

const MAX_PLANS = 5;
const MIN_DISTANCE_MINUTES = 30;

/**
 * On a shared weekday, 29 minutes apart is too close and 30 is not.
 */
const startTooClose = (a: ZAVPreparationPlan, b: ZAVPreparationPlan) =>
  a.weekDays.some((day) => b.weekDays.includes(day)) &&
  Math.abs(a.startTime - b.startTime) < MIN_DISTANCE_MINUTES;

/** The error code for a command on a preparation plan, or undefined. `plans` are those of the car. */
export function findPlanError(plans: ZAVPreparationPlan[], plan: ZAVPreparationPlan): string | undefined {
  const known = plans.find(({ id }) => id === plan.id);
  if (plan.commandType !== PreparationCommandTypeEnum.Set) {
    if (!known) return ZeltoCode.BadParameters;
    const isRunning = known.status === PreparationStatusEnum.Started;
    return isRunning && plan.commandType === PreparationCommandTypeEnum.Delete
      ? ZeltoCode.PlanIsRunning
      : undefined;
  }
  // Changing a known plan adds none, so it is allowed even with five plans.
  if (!known && plans.length >= MAX_PLANS) return ZeltoCode.TooManyPlans;
  return plans.some((other) => other !== known && startTooClose(other, plan))
    ? ZeltoCode.PlansTooClose
    : undefined;
}
