/*
 * Serves what the units have recorded: events and their acknowledgement, messages, commands, trips
 * and driving scores. Events are gathered by findEvents, whose filters also limit what gets
 * acknowledged. Messages and commands pass through takeWindow, while trips and statistics are
 * returned whole.
 */
import { EventsApi } from '@/api/telematics/EventsApi';
import { HistoryApi } from '@/api/telematics/HistoryApi';
import { ScoringApi } from '@/api/telematics/ScoringApi';

import { listOwnUnits, requireUnit } from '../../../unit/SimulatedUnit';
import { findOrRefuse, readRecord } from '../../findOrRefuse';
import { handlersFor, paginate, type RestCall } from '../../routing/handler';

const unitByVin = (call: RestCall) => requireUnit(call, 'vin', call.query.get('filter[vin]'));
const unitById = (call: RestCall) => requireUnit(call, 'id', call.query.get('filter[unitId]'));

/**
 * Without filter[securityObjectIds] the events of all own units are joined, unit by unit. The
 * stored event objects are returned, which lets the acknowledging handlers change them in place.
 */
function findEvents(call: RestCall) {
  const unitId = call.query.get('filter[securityObjectIds]');
  const units = unitId === null ? listOwnUnits(call) : [requireUnit(call, 'id', unitId)];
  // An absent parameter gives null and accepts both states. Otherwise the text must equal "true"
  // or "false": filter[isAck]=false keeps the unacknowledged events.
  const matches = (name: string, flag: boolean) => [null, String(flag)].includes(call.query.get(name));
  return units
    .flatMap(({ events }) => events)
    .filter(({ isAck, alarm }) => matches('filter[isAck]', isAck) && matches('filter[alarm]', alarm));
}

function takeWindow<Item extends { date: string | number }>(records: Item[], { query }: RestCall) {
  const read = (name: string, fallback: number) => Number(query.get(`filter[${name}]`) ?? fallback);
  const content = records.filter(({ date }) => {
    const time = new Date(date).getTime();
    // The start is exclusive and the end inclusive, so passing the time of the last received
    // record as "from" does not return it again. Both limits are numbers in milliseconds, while
    // records may hold a number or a date string.
    return time > read('from', 0) && time <= read('to', Infinity);
  });
  // The count takes the first matches in stored order, without sorting by date.
  return { data: { content: content.slice(0, read('count', Infinity)) } };
}

export const handlers = {
  ...handlersFor(EventsApi, {
    eventControllerFindMany: (call) => paginate(findEvents(call), call.query),
    eventControllerHasNotAckEvents: (call) => {
      const unseen = findEvents(call).filter(({ isAck }) => !isAck);
      return { hasNotAck: unseen.length > 0, hasAlarmNotAck: unseen.some(({ alarm }) => alarm) };
    },
    eventControllerSetAck: (call) => {
      findOrRefuse(findEvents(call), call.params.id).isAck = true;
    },
    eventControllerSetAckAll: (call) => {
      // With filters in the query, only the matching events are acknowledged.
      for (const event of findEvents(call)) event.isAck = true;
    },
  }),

  ...handlersFor(HistoryApi, {
    historyControllerGetHistoryMessages: (call) => takeWindow(unitByVin(call).messages, call),
    historyControllerGetHistoryCommands: (call) => takeWindow(unitByVin(call).commandHistory, call),
    historyControllerGetHistoryTrips: (call) => ({ data: { content: unitById(call).trips } }),
    historyControllerGetHistoryTripCurrent: (call) => ({ data: { content: unitById(call).currentTrip } }),
  }),

  ...handlersFor(ScoringApi, {
    scoringControllerGetScoringStatistics: (call) => ({ data: unitById(call).statistics }),
    // The unit id comes from the body here, not from the query. Scoring is active once the unit
    // has statistics.
    scoringControllerCheckScoring: (call) => ({
      isActive: !!requireUnit(call, 'id', readRecord<{ unitId: string }>(call.body).unitId).statistics,
    }),
  }),
};
