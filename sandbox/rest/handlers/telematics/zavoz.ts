import { SecurityObjectsApi } from '@/api/telematics/SecurityObjectsApi';
import { TelematicsCheckVinApi } from '@/api/telematics/TelematicsCheckVinApi';

import { refuse } from '../../../Refusal';
import { readRecord } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../handler';

function findUnits({ world, requireUser }: RestCall) {
  const user = requireUser();
  return world.cars.flatMap(({ vin, ownerId, telematics }) =>
    ownerId === user.id && telematics?.system === 'zavoz'
      ? { id: `unit-${telematics.unitId}`, zavozUnitId: telematics.unitId, vin }
      : [],
  );
}

export const handlers = {
  ...handlersFor(SecurityObjectsApi, {
    securityObjectControllerFindMany: (call) => paginate(findUnits(call), call.query),
    securityObjectControllerFind: (call) =>
      findUnits(call).find(({ vin }) => vin === call.params.vin) ??
      refuse(404, 'not_found', 'The car has no unit.'),
  }),

  ...handlersFor(TelematicsCheckVinApi, {
    checkVinControllerCheckVins: ({ world, body }) => {
      const { vins = [] } = readRecord<{ vins: string[] }>(body);
      return vins.map((vin) => ({
        vin,
        isSuccess: world.cars.some((car) => car.vin === vin && car.connectableTo === 'zavoz'),
      }));
    },
  }),
};
