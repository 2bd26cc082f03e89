import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { TelematicsEvent, UnseenEvents } from './historyRecords';

const filter = [query('filter[securityObjectIds]'), query('filter[isAck]'), query('filter[alarm]')];

/** Events of Zavoz units. `filterSecurityObjectIds` is the id of one unit. */
export class EventsApi extends defineApi('EventsApi', '/telematics', {
  eventControllerFindMany: op<
    [
      pageTake?: number,
      pageSkip?: number,
      filterSecurityObjectIds?: string,
      filterIsAck?: boolean,
      filterAlarm?: boolean,
    ],
    PagedListResponse<TelematicsEvent>
  >('GET', '/v1/events', [query('page[take]'), query('page[skip]'), ...filter], 'secured'),
  eventControllerHasNotAckEvents: op<
    [filterSecurityObjectIds?: string, filterIsAck?: boolean, filterAlarm?: boolean],
    UnseenEvents
  >('GET', '/v1/events/active-events', filter, 'secured'),
  eventControllerSetAck: op<[id: string]>('POST', '/v1/events/{id}/ack', [], 'secured'),
  eventControllerSetAckAll: op<
    [filterSecurityObjectIds?: string, filterIsAck?: boolean, filterAlarm?: boolean]
  >('POST', '/v1/events/ack-all', filter, 'secured'),
}) {}
