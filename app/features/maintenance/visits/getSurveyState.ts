import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import { RATED_VISIT_TYPE } from '@/features/cars/dealerSystem/serviceVisitQueries';

import { CsiStatusIdEnum } from '../csiStatus';

/** Undefined without a survey. The dealer system sometimes sends these numbers as strings. */
export function getSurveyState({ CsiStatusId, TypeId }: LSServiceHistoryItem): 'open' | 'passed' | undefined {
  if (Number(CsiStatusId) === CsiStatusIdEnum.Passed) return 'passed';
  return Number(CsiStatusId) === CsiStatusIdEnum.Available && Number(TypeId) === RATED_VISIT_TYPE
    ? 'open'
    : undefined;
}
