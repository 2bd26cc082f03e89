import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

/** The car gives its plans no ids, and whether one is on may have been changed meanwhile. */
const getKey = ({ startTime, weekDays, duration }: ZAVSchedulePlan) =>
  JSON.stringify([startTime, weekDays, duration]);

/**
 * Makes the change between `known` and `changed`, of one plan, to the list that the car `held` by then: another
 * phone may have written it. A plan that was changed here and is gone there is added again.
 */
export function rebasePlans(
  known: readonly ZAVSchedulePlan[],
  changed: readonly ZAVSchedulePlan[],
  held: readonly ZAVSchedulePlan[],
): ZAVSchedulePlan[] {
  const added = changed.filter((plan) => !known.includes(plan));
  const replaced = known.find((plan) => !changed.includes(plan));
  const twins = replaced ? held.filter((plan) => getKey(plan) === getKey(replaced)) : [];
  const target = twins.find(({ isEnabled }) => isEnabled === replaced?.isEnabled) ?? twins[0];
  return target ? held.flatMap((plan) => (plan === target ? added : plan)) : [...added, ...held];
}
