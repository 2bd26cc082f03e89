/*
 * Starts background jobs that activate telematics or a card for many dealer cars at once. Both
 * handlers check their payload first, then let readChosenCars settle the VINs, and answer with the
 * job that startJob returns.
 */
import {
  type BulkActivateTelematicsDto,
  type BulkActivateVidodDto,
  UserBulkFormsApi,
} from '@/api/users/UserBulkFormsApi';

import { isAccessCode } from '../../../car/platform';
import { refuse } from '../../../Refusal';
import { findDealerCars } from '../../dealerCars';
import { readRecord } from '../../findOrRefuse';
import { requireCardOwner } from '../../issueCard';
import { startJob, toJobResponse } from '../../jobRunner';
import { handlersFor, type RestCall } from '../../routing/handler';

function readChosenCars({ world, body, requireUser }: RestCall) {
  const user = requireUser();
  const { isAll, items = [] } = readRecord<{ isAll: boolean; items: string[] }>(body);
  const ownVins = findDealerCars(world, user).map(({ vin }) => vin);
  // Foreign VINs are dropped silently: with own cars A and B, a request for B and C yields B. Only
  // an empty result is refused. With isAll set, items is ignored.
  const vins = isAll ? ownVins : items.filter((vin) => ownVins.includes(vin));
  if (vins.length === 0) refuse(400, 'bad_request', 'None of these cars is yours.');
  return { userId: user.id, vins };
}

export const handlers = handlersFor(UserBulkFormsApi, {
  bulkFormsControllerActivateTelematics: (call) => {
    const { payload } = readRecord<BulkActivateTelematicsDto>(call.body);
    if (!isAccessCode(payload?.password) || !payload.phone || !payload.language) {
      refuse(400, 'bad_request', 'A phone, a language and a code of six digits are expected.');
    }
    // The job receives the user, the VINs and the code; the phone and the language are only
    // checked for presence.
    const order = { ...readChosenCars(call), accessCode: payload.password };
    return toJobResponse(startJob(call.world, { ...order, type: 'activate_telematics' }));
  },
  bulkFormsControllerActivateVidod: (call) => {
    requireCardOwner(readRecord<BulkActivateVidodDto>(call.body).payload);
    return toJobResponse(startJob(call.world, { ...readChosenCars(call), type: 'activate_vidod_card' }));
  },
});
