/*
 * Shows users their certificates and activates one for a car. Reading goes through
 * findOwnCertificates, which limits the list to the caller and strips the owner's id. Activation
 * uses that list to check access and then writes to the stored record.
 */
import { randomInt } from 'node:crypto';

import type { ActivateUserCertificateDto } from '@/api/users/certificateRecords';
import { UserCertificatesApi } from '@/api/users/UserCertificatesApi';

import { refuse } from '../../../Refusal';
import { describeCar, findDealerCars } from '../../dealerCars';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { listOwn } from '../../listOwn';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const findOwnCertificates = (call: RestCall) =>
  listOwn(call, call.world.certificates).map(({ userId: _, ...rest }) => rest);

export const handlers = handlersFor(UserCertificatesApi, {
  userCertificateControllerFind: (call) => findOrRefuse(findOwnCertificates(call), call.params.id),
  userCertificateControllerFindMany: (call) => paginate(findOwnCertificates(call), call.query),
  userCertificateControllerActivate: (call) => {
    const { id, status } = findOrRefuse(findOwnCertificates(call), call.params.id);
    // Activation sets the status to active, so a second attempt ends here.
    if (status !== 'await') refuse(409, 'already_exists', 'The certificate is not waiting for activation.');
    const { vin } = readRecord<ActivateUserCertificateDto>(call.body);
    const car = findDealerCars(call.world, call.user).find((own) => own.vin === vin);
    if (!car) refuse(400, 'bad_request', 'The user has no such car.');
    // The certificates found above are copies without userId, so the original must be looked up
    // again by id; assigning to the copy would change nothing in the world.
    Object.assign(findOrRefuse(call.world.certificates, id), {
      status: 'active',
      code: [0, 0, 0].map(() => randomInt(1000, 10_000)).join('-'),
      entity: 'user_car',
      entityData: { lsId: car.dealer.carId, lsDescr: describeCar(car) },
    });
  },
});
