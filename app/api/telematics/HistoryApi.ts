import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

import type { SendSettingDtoCodeEnum } from './enumerations';
import type { HistoryAnswer, HistoryCommand, HistoryMessage, HistoryTrip, TripPoint } from './historyRecords';

const timeWindow = [
  query('filter[count]'),
  query('filter[next]'),
  query('filter[from]'),
  query('filter[to]'),
];
const records = [
  query('filter[vin]', 'required'),
  query('filter[record.recordId]'),
  query('filter[record.recordDate]'),
  query('filter[unitId]'),
  ...timeWindow,
  query('filter[filter.code]'),
];
const oneRecord = [
  query('filter[vin]', 'required'),
  query('filter[recordId]', 'required'),
  query('filter[recordDate]', 'required'),
];
const trips = [query('filter[unitId]', 'required'), query('filter[filters]')];

/**
 * History of a Zavoz unit. Messages and commands are found by VIN, trips by the id of the unit. `filterFrom`
 * and `filterTo` are milliseconds since 1970.
 */
export class HistoryApi extends defineApi('HistoryApi', '/telematics', {
  historyControllerGetHistoryCommands: op<
    [
      filterVin: string,
      filterRecordRecordId?: string,
      filterRecordRecordDate?: string,
      filterUnitId?: string,
      filterCount?: number,
      filterNext?: string,
      filterFrom?: number,
      filterTo?: number,
      filterFilterCode?: string,
    ],
    HistoryAnswer<HistoryCommand>
  >('GET', '/v1/history/commands', records, 'secured'),
  historyControllerGetHistoryCommandsRecord: op<
    [filterVin: string, filterRecordId: string, filterRecordDate: string]
  >('GET', '/v1/history/commands/record', oneRecord, 'secured'),
  historyControllerGetHistoryMessages: op<
    [
      filterVin: string,
      filterRecordRecordId?: string,
      filterRecordRecordDate?: string,
      filterUnitId?: string,
      filterCount?: number,
      filterNext?: string,
      filterFrom?: number,
      filterTo?: number,
      filterFilterCode?: string,
    ],
    HistoryAnswer<HistoryMessage>
  >('GET', '/v1/history/messages', records, 'secured'),
  historyControllerGetHistoryMessagesRecord: op<
    [filterVin: string, filterRecordId: string, filterRecordDate: string]
  >('GET', '/v1/history/messages/record', oneRecord, 'secured'),
  /** Points of the current trip, oldest first. Empty if the car is not on a trip. */
  historyControllerGetHistoryTripCurrent: op<
    [filterUnitId: string, filterFilters?: readonly SendSettingDtoCodeEnum[]],
    HistoryAnswer<TripPoint>
  >('GET', '/v1/history/trips/current', trips, 'secured'),
  historyControllerGetHistoryTrips: op<
    [
      filterUnitId: string,
      filterFilters?: readonly SendSettingDtoCodeEnum[],
      filterRecordRecordId?: string,
      filterRecordStartDate?: string,
      filterRecordEndDate?: string,
      filterCount?: number,
      filterNext?: string,
      filterFrom?: number,
      filterTo?: number,
    ],
    HistoryAnswer<HistoryTrip>
  >(
    'GET',
    '/v1/history/trips',
    [
      ...trips,
      query('filter[record.recordId]'),
      query('filter[record.startDate]'),
      query('filter[record.endDate]'),
      ...timeWindow,
    ],
    'secured',
  ),
}) {}
