/*
 * Builds the past of a telematics unit around a home position: events, messages, commands, trips
 * and summary statistics. Short lists of codes are repeated to the needed length, and routes are
 * made by moving a position step by step. Dates are counted back from the moment of the call, so
 * the history stays recent however late it is created. The statistics are fixed numbers and are
 * not summed from the trips.
 */
import type { HistoryTrip } from '@/api/telematics/historyRecords';

import type { UnitPast } from '../../unit/SimulatedUnit';
import type { Car } from '../cars';

/** Vera's unit, the only one with history. */
export const SEEDED_UNIT_ID = '90102';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const KM_PER_DEGREE = 111.2;

type Place = Car['position'];

/** The position after driving `km` kilometres on this course (degrees). */
export function travel({ latitude, longitude }: Place, course: number, km: number): Place {
  const toRadians = (degrees: number) => (degrees * Math.PI) / 180;
  // Course 0 leads north and 90 east. A degree of longitude shrinks with the cosine of the
  // latitude: at latitude 60, driving 111.2 km east adds 1 / 0.5 = 2 degrees. The formula treats
  // the ground as flat, which suits short steps.
  const degrees = km / KM_PER_DEGREE;
  return {
    latitude: latitude + degrees * Math.cos(toRadians(course)),
    longitude: longitude + (degrees * Math.sin(toRadians(course))) / Math.cos(toRadians(latitude)),
  };
}

/** Alternates ISO texts and milliseconds, because the real service returns both. */
const timeOf = (hoursAgo: number, index: number) => {
  const time = Math.round(Date.now() - hoursAgo * HOUR);
  return index % 2 ? time : new Date(time).toISOString();
};

const cycle = (codes: string[], count: number) =>
  Array.from({ length: count }, (_, index) => codes[index % codes.length]!);

/** A winding route, computed backwards from its end. */
function createTrip(end: Place, hoursAgo: number, points: number, minutes: number, km: number): HistoryTrip {
  const endTime = Math.round(Date.now() - hoursAgo * HOUR);
  // A trip with a single point would otherwise divide by zero. With one step its share is 0 and
  // its only point is the end.
  const steps = Math.max(points - 1, 1);
  let place = end;
  const tripPoints = Array.from({ length: points }, (_, index) => {
    const share = index / steps;
    // The place is copied before the next move, so the first point computed is exactly the end.
    // Speed is zero at both ends; halfway it is 48 + 22 * sin(8.5), rounded to 66.
    const point = {
      ...place,
      date: new Date(endTime - share * minutes * MINUTE).toISOString(),
      speedKm: Math.round(Math.sin(share * Math.PI) ** 0.3 * (48 + 22 * Math.sin(share * 17)) || 0),
    };
    // Each move covers an equal part of the distance. The base course includes `hoursAgo`, so
    // trips of different age leave in different directions. The move after the last point is not
    // used.
    place = travel(place, 215 + hoursAgo + 55 * Math.sin(share * 9) + 25 * Math.sin(share * 31), km / steps);
    return point;
  }).reverse();
  // After the reversal the first point is the earliest, so at least one point is required. The id
  // comes from the number of points, and two trips with equal counts would share it.
  return {
    recordId: { id: `trip-${points}` },
    startDate: tripPoints[0]!.date,
    endDate: new Date(endTime).toISOString(),
    distanceKm: km,
    tripPoints,
  };
}

/**
 * The order matters: unread events are picked by index, and the alarm in second place is left out
 * of them.
 */
const eventCodes = ['0072', 'SHOCK_ALARM', 'IGNITION_OFF', 'IGNITION_ON', '006D', 'BATTERY_CAR_LOW'];
const messageCodes = [
  'GUARD_ON_SUCCESS',
  'IGNITION_OFF',
  'IGNITION_ON',
  'GUARD_OFF_SUCCESS',
  'LIGHT_ON_SUCCESS',
];
const commandCodes = ['GUARD_ON', 'REMOTEOFF', 'REMOTEON', 'GUARD_OFF', 'LIGHT_ON', 'REM_START_TIME'];

/** Three records on each day. Twenty-four of them fill two windows of 30 days. */
const hoursOfRecord = (index: number) => 1 + Math.floor(index / 3) * 180 + (index % 3) * 0.4;

/** Three events are unread. The alarm is read, so that a new alarm is noticed in tests. */
export const createUnitPast = (home: Place): UnitPast => ({
  events: cycle(eventCodes, 25).map((code, index) => ({
    id: `event-${index + 1}`,
    code,
    alarm: code === 'SHOCK_ALARM',
    isAck: code === 'SHOCK_ALARM' || index > 3,
    createdAt: new Date(Date.now() - (1 + index * 9) * HOUR).toISOString(),
  })),
  messages: cycle(messageCodes, 24).map((code, index) => {
    const date = timeOf(hoursOfRecord(index), index);
    return { recordId: { recordId: `message-${index + 1}` }, code, date, messageDate: date };
  }),
  commandHistory: cycle(commandCodes, 24).map((code, index) => ({
    recordId: { id: `command-${index + 1}` },
    code,
    date: timeOf(hoursOfRecord(index), index),
  })),
  trips: [createTrip(home, 2, 500, 42, 24.6), createTrip(home, 26, 2, 4, 1.3), createTrip(home, 75, 1, 0, 0)],
  statistics: {
    distanceKm: 1284,
    maxSpeedKmH: 118.4,
    averageSpeedKmH: 41.7,
    numberOfTrips: 63,
    durationMin: 1847,
    fuelConsumptionPer100Km: 8.9,
    score: 87.9,
  },
});
