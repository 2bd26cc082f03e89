/*
 * Activates the zavoz unit of a car with the code from a card, and accepts support requests for an
 * existing unit. Activation is the step that calls fitUnit for the car, whereas the support form
 * requires a unit to be there already.
 */
import { SecurityObjectsApi } from '@/api/telematics/SecurityObjectsApi';
import {
  type ActivateDto,
  TelematicsActivateSecurityObjectApi,
} from '@/api/telematics/TelematicsActivateSecurityObjectApi';
import type { SecurityObjectSupportFormDto } from '@/api/telematics/unitRecords';

import { ACTIVATION_CARD_CODE } from '../../../data/cars';
import { refuse } from '../../../Refusal';
import { fitUnit, requireUnit } from '../../../unit/SimulatedUnit';
import { readRecord } from '../../findOrRefuse';
import { handlersFor } from '../../routing/handler';

export const handlers = {
  ...handlersFor(TelematicsActivateSecurityObjectApi, {
    activateControllerActivate: ({ world, body, requireUser }) => {
      const { vin, code } = readRecord<ActivateDto>(body);
      // Ownership is part of the search, so someone else's car gives the same 404 as an unknown
      // VIN.
      const car = world.cars.find((known) => known.vin === vin && known.ownerId === requireUser().id);
      if (!car) return refuse(404, 'not_found', 'Автомобиль не найден');
      // This comes before the equipment check so that a repeated activation is reported as a
      // conflict, whatever connectableTo holds by then.
      if (car.telematics?.system === 'zavoz') refuse(409, 'conflict', 'Блок уже активирован');
      if (car.connectableTo !== 'zavoz') refuse(400, 'bad_request', 'В автомобиле нет блока');
      if (code !== ACTIVATION_CARD_CODE) refuse(400, 'bad_request', 'Неверный код карты');
      fitUnit(world, car);
      return undefined;
    },
  }),

  ...handlersFor(SecurityObjectsApi, {
    securityObjectControllerSupportForm: (call) => {
      const unit = requireUnit(call, 'id', call.params.id);
      const request = readRecord<SecurityObjectSupportFormDto>(call.body);
      // Empty strings are refused together with missing fields.
      if (!request.subject || !request.body || !request.email || !request.firstName) {
        refuse(400, 'bad_request', 'Subject, body, e-mail and first name are expected.');
      }
      // Other fields of the form are stored as they came. The cast is needed because checking
      // single fields does not change the type of the whole record.
      unit.supportRequests.push(request as SecurityObjectSupportFormDto);
    },
  }),
};
