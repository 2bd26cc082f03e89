import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import type { User } from '@sandbox/data/users';

import { CONNECTED_VIN } from './car';
import type { Ask } from './signedIn';

const DAY = 24 * 60 * 60_000;

/** As the first owner, gives the user these functions of her connected car from yesterday for a month. */
export const shareCar = (ask: Ask, { id: userId, phone }: User, functionIds: number[]) =>
  ask('/telematics/v1/zelto/vehicle/authority', {
    vin: CONNECTED_VIN,
    password: SEEDED_ACCESS_CODE,
    userId,
    phone,
    startTime: Date.now() - DAY,
    endTime: Date.now() + 30 * DAY,
    authorityList: functionIds.map((id) => ({ id, state: 1 })),
  });
