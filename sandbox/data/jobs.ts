import type { UserJobLogResponse, UserJobResponse } from '@/api/users/jobRecords';

import { isoFromNow } from './dates';
import { OWNER_ID } from './users';

export interface Job extends UserJobResponse {
  userId: string;
  vins: string[];
  /** The access code that a telematics activation sets for each car. */
  accessCode?: string;
  logs: UserJobLogResponse[];
  /**
   * Time of the next step and length of a step in ms. Without it the job advances only by control requests.
   */
  pace?: { dueAt: number; step: number };
}

export const createJobs = (): Job[] => [
  {
    id: 'job-cards',
    userId: OWNER_ID,
    type: 'activate_vidod_card',
    status: 'completed',
    countItems: 2,
    countCompleted: 2,
    startAt: isoFromNow(-20),
    vins: ['XAVX12E47N0000101', 'XAVX14A22K0000103'],
    logs: [
      {
        id: 'job-log-1',
        title: 'ARVEL X12, А101АА77',
        description: 'Карта помощи на дороге выпущена',
        status: 'success',
      },
      {
        id: 'job-log-2',
        title: 'ARVEL X14, С103СС77',
        description: 'Гарантия закончилась, карта не положена',
        status: 'skip',
      },
    ],
  },
];
