import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { isAtSameTime } from './planTimes';

/**
 * Makes the change between `known` and `changed`, of one plan, to the list that the car `held` by then: another
 * phone may have written it, or this one, whose answer was lost. A plan that was changed here and is gone there is
 * added again.
 */
export function rebasePlans(
  known: readonly ZAVSchedulePlan[],
  changed: readonly ZAVSchedulePlan[],
  held: readonly ZAVSchedulePlan[],
): ZAVSchedulePlan[] {
  const added = changed.filter((plan) => !known.includes(plan));
  const replaced = known.find((plan) => !changed.includes(plan));
  const isNewDuplicate = (plan: ZAVSchedulePlan) =>
    added.some(isAtSameTime(plan)) && !known.some(isAtSameTime(plan));
  const others = held.filter((plan) => !isNewDuplicate(plan));
  // Whether one is on may have been changed meanwhile.
  const twins = replaced ? others.filter(isAtSameTime(replaced)) : [];
  const target = twins.find(({ isEnabled }) => isEnabled === replaced?.isEnabled) ?? twins[0];
  return target ? others.flatMap((plan) => (plan === target ? added : plan)) : [...added, ...others];
}
