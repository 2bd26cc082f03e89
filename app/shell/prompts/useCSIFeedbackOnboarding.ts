import { useEffect } from 'react';

import {
  RATED_VISIT_TYPE,
  useUserCarsMaintenancesQuery,
} from '@/features/cars/dealerSystem/serviceVisitQueries';
import { CsiStatusIdEnum } from '@/features/maintenance/csiStatus';
import { navigateTo } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { areTabsFocused } from './whenTabsAreFocused';

const KEY = GeneralStorageKeysEnum.CHECKED_ONBOARDING_WORK_ORDER_ID;

/** Asks once for a rating of a recent service visit, if its survey becomes available while the tabs are focused. */
export function useCSIFeedbackOnboarding(): void {
  const { userData } = useAuth();
  const { data: visits } = useUserCarsMaintenancesQuery(undefined, { enabled: !!userData?.ext?.ls });
  const candidate = visits?.find(({ CsiStatusId }) => CsiStatusId === CsiStatusIdEnum.Available);
  const workOrderId = candidate?.TypeId === RATED_VISIT_TYPE ? candidate.WorkOrderId : undefined;

  useEffect(() => {
    if (!workOrderId) return undefined;
    const timer = setTimeout(() => {
      if (!areTabsFocused() || storage.general.getNumber(KEY) === workOrderId) return;
      storage.general.set(KEY, workOrderId);
      navigateTo('CSIFeedbackOnboarding', { workOrderId });
    }, 0);
    return () => clearTimeout(timer);
  }, [workOrderId]);
}
