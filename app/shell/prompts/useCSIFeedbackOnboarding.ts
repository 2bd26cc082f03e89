import { useEffect } from 'react';

import { useUserCarsMaintenancesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { CsiStatusIdEnum } from '@/features/maintenance/csiStatus';
import { getSurveyState } from '@/features/maintenance/visits/getSurveyState';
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
  const candidate = visits?.find(({ CsiStatusId }) => Number(CsiStatusId) === CsiStatusIdEnum.Available);
  const workOrderId = candidate && getSurveyState(candidate) === 'open' ? candidate.WorkOrderId : undefined;

  useEffect(() => {
    if (!workOrderId) return undefined;
    const timer = setTimeout(() => {
      // The dealer system may send the id as a string, which `getNumber` would not return.
      const id = Number(workOrderId);
      if (!areTabsFocused() || storage.general.getNumber(KEY) === id) return;
      storage.general.set(KEY, id);
      navigateTo('CSIFeedbackOnboarding', { workOrderId });
    }, 0);
    return () => clearTimeout(timer);
  }, [workOrderId]);
}
