/*
 * Returns the questionnaire about a visit or a purchase once the visit or car has been found for
 * the user; otherwise the call is refused with a 404.
 */
import { DefaultApi } from '@/api/garage/DefaultApi';

import { purchaseQuestionnaire, visitQuestionnaire } from '../../../data/dealerSurveys';
import { refuse } from '../../../Refusal';
import { describeCar, findDealerCar, findDealerVisit } from '../../dealerCars';
import { handlersFor } from '../../routing/handler';

export const handlers = handlersFor(DefaultApi, {
  v1SurvayInfoListGet: ({ world, user, query }) =>
    findDealerVisit(world, user, query.get('wid'))
      ? visitQuestionnaire
      : refuse(404, 'not_found', 'The client has no such visit.'),
  v1SurvayInfoSSIListGet: ({ world, user, query }) => {
    const car = findDealerCar(world, user, query.get('did'));
    if (!car) return refuse(404, 'not_found', 'The client has no such car.');
    // Spread into a new object, so the description of one car doesn't stay in the shared
    // questionnaire.
    return { ...purchaseQuestionnaire, CarDescr: `${describeCar(car)}, VIN ${car.vin}` };
  },
});
