import { jsonText, op, query } from '@/api/client/operation';

import type { LSCommandReply } from './clientRecords';
import type { LSServiceCategory, LSServiceHistoryItem, LSServiceRecord, LSWorkOrder } from './serviceRecords';

export const serviceOperations = {
  v1ServiceRecordGet: op<[eventId?: number], LSServiceRecord[]>('GET', '/v1/ServiceRecord', [
    query('eventId'),
  ]),
  /**
   * Arguments: licence plate, mileage in km, preferred date as "dd.MM.yyyy", time as "HH:mm", and category.
   * `body` is the comment as a JSON string.
   */
  v1ServiceRecordPost: op<
    [
      carid?: number,
      lp?: string,
      m?: string | number,
      wd?: string,
      wt?: string,
      catid?: number,
      contactTypeId?: number,
      isReplacementCarRequired?: boolean,
      body?: string,
    ],
    LSCommandReply
  >('POST', '/v1/ServiceRecord', [
    query('carid'),
    query('lp', 'secret'),
    query('m'),
    query('wd'),
    query('wt'),
    query('catid'),
    query('contactTypeId'),
    query('isReplacementCarRequired'),
    jsonText('body'),
  ]),
  /** The request has no id: the dealer system decides which visit it cancels. */
  v1ServiceRecordDelete: op<[], LSCommandReply>('DELETE', '/v1/ServiceRecord'),
  v1ServiceRecordCategoryListGet: op<[], LSServiceCategory[]>('GET', '/v1/ServiceRecordCategoryList'),
  v1ServiceHistoryGet: op<[year?: number], LSServiceHistoryItem[]>('GET', '/v1/ServiceHistory', [
    query('year'),
  ]),
  v1WorkOrderInfoGet: op<[wid?: number], LSWorkOrder>('GET', '/v1/WorkOrderInfo', [query('wid')]),
  v1WorkOrderInfoChangeWorkOrderRecommendationStatusPut: op<[wid?: number, statusId?: number]>(
    'PUT',
    '/v1/WorkOrderInfo/ChangeWorkOrderRecommendationStatus',
    [query('wid'), query('statusId')],
  ),
};
