import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { isAtSameTime } from './planTimes';

/**
 * Applies the change between `known` and `changed` (one plan) to `held`, the list that the car has now. That may
 * differ from `known`: another phone may have changed it, or this one, without receiving the response. An edited plan
 * that is missing in `held` is added again.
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
  // `isEnabled` may have changed since, so it is only a preference among plans at the same time.
  const sameTimePlans = replaced ? others.filter(isAtSameTime(replaced)) : [];
  const target = sameTimePlans.find(({ isEnabled }) => isEnabled === replaced?.isEnabled) ?? sameTimePlans[0];
  return target ? others.flatMap((plan) => (plan === target ? added : plan)) : [...added, ...others];
}
