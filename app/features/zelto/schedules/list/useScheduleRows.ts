import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { useExclusiveWrite } from './useExclusiveWrite';
import { type ScheduleKind, useWriteSchedule } from '../useWriteSchedule';

interface Work {
  action: 'switch' | 'delete';
  index: number;
  plans: ZAVSchedulePlan[];
}

/** Plans have no ids, only an index, so their order is frozen during a write. */
export function useScheduleRows(kind: ScheduleKind, readPlans: ZAVSchedulePlan[] = []) {
  const write = useWriteSchedule(kind);
  const { work, run } = useExclusiveWrite<Work>();
  const plans = work?.plans ?? readPlans;

  const rows = plans.map((item, index) => {
    const isAt = (action: Work['action']) => work?.action === action && work.index === index;
    const replace = (action: Work['action'], ...replacement: ZAVSchedulePlan[]) =>
      run({ action, index, plans }, () =>
        write(
          plans,
          plans.flatMap((plan, position) => (position === index ? replacement : plan)),
        ),
      );
    return {
      item,
      isLoading: isAt('switch'),
      isDeleting: isAt('delete'),
      isDisabled: !!work,
      changeState: (isEnabled: boolean) => replace('switch', { ...item, isEnabled }),
      deleteConfigItem: () => replace('delete'),
    };
  });

  return { plans, rows };
}

export type ScheduleRow = ReturnType<typeof useScheduleRows>['rows'][number];
