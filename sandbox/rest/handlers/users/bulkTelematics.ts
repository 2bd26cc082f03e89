/*
 * Starts one telematics activation job for the dealer cars that a user picks. The payload is
 * checked first, then the VINs are narrowed to the user's own, and the reply describes the started
 * job.
 */
import { type BulkActivateTelematicsDto, UserBulkFormsApi } from '@/api/users/UserBulkFormsApi';

import { isAccessCode } from '../../../car/platform';
import { refuse } from '../../../Refusal';
import { findDealerCars } from '../../dealerCars';
import { readRecord } from '../../findOrRefuse';
import { handlersFor } from '../../handler';
import { startJob, toJobResponse } from '../../jobRunner';

export const handlers = handlersFor(UserBulkFormsApi, {
  bulkFormsControllerActivateTelematics: ({ world, body, requireUser }) => {
    const user = requireUser();
    const { isAll, items = [], payload } = readRecord<BulkActivateTelematicsDto>(body);
    // If the code is refused, the condition stops there, so a missing payload is not read for its
    // phone.
    if (!isAccessCode(payload?.password) || !payload.phone || !payload.language) {
      refuse(400, 'bad_request', 'A phone, a language and a code of six digits are expected.');
    }
    const ownVins = findDealerCars(world, user).map(({ vin }) => vin);
    // Without isAll and items the list is empty, which the next check refuses.
    const vins = isAll ? ownVins : items.filter((vin) => ownVins.includes(vin));
    if (vins.length === 0) refuse(400, 'bad_request', 'None of these cars is yours.');
    const order = { userId: user.id, vins, accessCode: payload.password };
    return toJobResponse(startJob(world, { ...order, type: 'activate_telematics' }));
  },
});
