import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import type { User } from '@sandbox/data/users';

import { CONNECTED_VIN } from './car';
import type { CallApi } from './signedIn';

const DAY_MS = 24 * 60 * 60_000;

/** Shares functions of the connected car with a user for a month. Needs `callApi` of the first owner. */
export const shareCar = (callApi: CallApi, { id: userId, phone }: User, functionIds: number[]) =>
  callApi('/telematics/v1/zelto/vehicle/authority', {
    vin: CONNECTED_VIN,
    password: SEEDED_ACCESS_CODE,
    userId,
    phone,
    startTime: Date.now() - DAY_MS,
    endTime: Date.now() + 30 * DAY_MS,
    authorityList: functionIds.map((id) => ({ id, state: 1 })),
  });
