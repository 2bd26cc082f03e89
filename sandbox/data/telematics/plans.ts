import {
  ClimateLevelEnum,
  PreparationCommandTypeEnum,
  PreparationStatusEnum,
} from '@/platform/telematicsSdk/enums';
import type { ZAVPreparationPlan, ZAVSchedulePlan } from '@/platform/telematicsSdk/types';

import { dayFromNow } from '../dates';

// Times are minutes since midnight UTC. Moscow is three hours ahead.

/** Two plans, although the app can add only one: the second was created on the car's own screen. */
export const createCharges = (): ZAVSchedulePlan[] => [
  {
    startTime: 20 * 60,
    duration: 390,
    weekDays: [1, 2, 3, 4, 5],
    isEnabled: true,
    createdAt: dayFromNow(-30).getTime(),
  },
  { startTime: 6 * 60, duration: 120, weekDays: [6], isEnabled: false, createdAt: dayFromNow(-10).getTime() },
];

export const createPreparationPlans = (): ZAVPreparationPlan[] => [
  {
    id: '1',
    name: 'На работу',
    startTime: 4 * 60 + 40,
    weekDays: [1, 2, 3, 4, 5],
    isEnabled: true,
    temperature: 23,
    airConditioner: true,
    autoConditioner: true,
    steeringWheelHeating: true,
    driverSeatHeatingLevel: ClimateLevelEnum.Common,
    commandType: PreparationCommandTypeEnum.Set,
    status: PreparationStatusEnum.Reserved,
    createdAt: dayFromNow(-20).getTime(),
  },
];
