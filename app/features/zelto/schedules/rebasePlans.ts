import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { isAtSameTime } from './planTimes';

/**
 * Merges the user's change of one plan into the list that the car has now (`current`). `loaded` is the list before
 * the change, `changed` the list after it. `current` may differ from `loaded` because of another phone, or of an
 * earlier request without a response. An edited plan that is missing in `current` is added again.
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
