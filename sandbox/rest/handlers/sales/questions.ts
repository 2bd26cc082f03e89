/*
 * Offers the subjects for a question to support and takes the question itself. The subjects depend
 * on the brand, and a posted question is checked against the same table before it is saved in
 * `world.dealerRequests`.
 */
import { DefaultApi as SalesApi } from '@/api/sales/DefaultApi';
import type { SupportRequest } from '@/api/sales/requestRecords';

import { questionSubjects } from '../../../data/appeals';
import { decline, findDealer, readSubject } from '../../appeals';
import { findVinError, readBrand } from '../../dealerSystem';
import { readRecord } from '../../findOrRefuse';
import { handlersFor } from '../../routing/handler';

export const handlers = handlersFor(SalesApi, {
  v1GetInfoGetFeedbackDirectionsGet: ({ query }) => questionSubjects[readBrand(query)],
  v1AddRequestSupportPost: (call) => {
    const brandId = readBrand(call.query);
    const request = readRecord<SupportRequest>(call.body);
    const { ClientName, ClientCity, ClientPhone = '', Notes, Vin = '' } = request;
    // The phone needs a plus and exactly 11 digits without spaces: `+70000000000` fits,
    // `70000000000` doesn't.
    if (!ClientName || !ClientCity || !Notes || !/^\+\d{11}$/.test(ClientPhone))
      decline('Заполните все поля');
    const vinFault = findVinError(Vin.toUpperCase(), brandId);
    if (vinFault) decline(vinFault);
    // The results of these two calls aren't used. They stand before the push so that a question
    // they decline isn't saved.
    findDealer(call, request.DealerPointId, brandId);
    readSubject(questionSubjects[brandId], request.DirectionId, request.TypeId, request.ReasonId);
    call.world.dealerRequests.push({ kind: 'support', brandId, ...request });
    return { UserInfo: 'Ваш вопрос принят' };
  },
});
