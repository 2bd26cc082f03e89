import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { isAtSameTime } from './planTimes';

/**
 * Applies the change between `loaded` and `changed` (one plan) to `current`, the list that the car has now. That may
 * differ from `loaded`: another phone may have changed it, or this one, without receiving the response. An edited plan
 * that is missing in `current` is added again.
 */
export function rebasePlans(
  loaded: readonly ZAVSchedulePlan[],
  changed: readonly ZAVSchedulePlan[],
  current: readonly ZAVSchedulePlan[],
): ZAVSchedulePlan[] {
  const added = changed.filter((plan) => !loaded.includes(plan));
  const replaced = loaded.find((plan) => !changed.includes(plan));
  const isNewDuplicate = (plan: ZAVSchedulePlan) =>
    added.some(isAtSameTime(plan)) && !loaded.some(isAtSameTime(plan));
  const others = current.filter((plan) => !isNewDuplicate(plan));
  // `isEnabled` may have changed since, so it is only a preference among plans at the same time.
  const sameTimePlans = replaced ? others.filter(isAtSameTime(replaced)) : [];
  const target = sameTimePlans.find(({ isEnabled }) => isEnabled === replaced?.isEnabled) ?? sameTimePlans[0];
  return target ? others.flatMap((plan) => (plan === target ? added : plan)) : [...added, ...others];
}
