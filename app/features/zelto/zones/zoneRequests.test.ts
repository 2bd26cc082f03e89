/*
 * Tests edits of a zone against a fake platform that keeps its zones in memory. Each case scripts
 * the reply codes of the write requests, runs `saveZone`, and checks the outcome, the zones left
 * and the id to be used for the next attempt.
 */
import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi } from '@/services/backend/registry/telematics';

import type { NewZone } from './zoneForm';
import { saveZone } from './zoneRequests';

// The API starts as an empty object. `servePlatform` later adds its methods to this same object,
// which the tested module has already imported.
jest.mock('@/services/backend/registry/telematics', () => ({ ZeltoTelematicsElectronicFenceApi: {} }));
jest.mock('@/services/logger/aLogger', () => ({ aLogger: { debugError: () => {} } }));

const shape = { radius: 100, alarmType: 0, fenceType: 0, leftLat: 55, leftLon: 37 } as const;
const edited: NewZone = { ...shape, name: 'new' };
/**
 * Switched off, while the fake inserts zones switched on. Restoring this zone therefore takes a
 * second write to set its state.
 */
const previous: EFbodyList = { ...shape, name: 'old', id: 1, state: 0 };
const [OK, FULL, NO] = ['000000', 'A00352', 'A00085'];

/** Fakes a platform that responds to the write requests with these codes, in this order. */
function servePlatform(codes: string[]) {
  let zones = [previous];
  let lastId = 1;
  // Takes the next code on each write and changes the zones only if it is `OK`. Reading the list
  // always succeeds and uses up no code.
  const write = (change: (body: EFbodyList) => EFbodyList[]) => async (body: EFbodyList) => {
    const code = codes.shift();
    if (code === OK) zones = change(body);
    return { data: { code } };
  };
  Object.assign(ZeltoTelematicsElectronicFenceApi, {
    zeltoElectronicFenceControllerSelect: async () => ({ data: { code: OK, body: { fenceList: zones } } }),
    zeltoElectronicFenceControllerInsert: write((zone) => [...zones, { ...zone, id: ++lastId, state: 1 }]),
    zeltoElectronicFenceControllerDelete: write(({ id }) => zones.filter((zone) => zone.id !== id)),
    zeltoElectronicFenceControllerStateChange: write(({ id, state }) =>
      zones.map((zone) => (zone.id === id ? { ...zone, state } : zone)),
    ),
  });
  return () => zones.map(({ name, state }) => `${name} ${state ? 'on' : 'off'}`);
}

// The columns are the title, the reply codes, the outcome or error code, the zones left and the id
// of the known previous zone. In the restored case the codes answer insert, delete, insert,
// restoring insert and state change. The copy gets id 2, as `lastId` starts at 1.
test.each([
  ['succeeds', [OK, OK], 'saved', ['new on'], 1],
  ['is rejected', [NO], NO, ['old off'], 1],
  ['cannot delete the previous zone', [OK, NO], 'both stay', ['old off', 'new on'], 1],
  ['deletes the previous zone first if the list is full', [FULL, OK, OK], 'saved', ['new on'], 1],
  ['cannot delete the previous zone of a full list', [FULL, NO], NO, ['old off'], 1],
  ['fails after deleting the previous zone, which is restored', [FULL, OK, NO, OK, OK], NO, ['old off'], 2],
  ['fails after deleting the previous zone, which cannot be restored', [FULL, OK, NO, NO], NO, [], undefined],
])('an edit that %s', async (_name, codes, outcome, zonesLeft, nextPreviousId) => {
  const listZones = servePlatform(codes);
  let next: EFbodyList | undefined = previous;
  const result = await saveZone('VIN', edited, { previous, onPreviousChange: (zone) => (next = zone) }).then(
    ({ hasPreviousRemained }) => (hasPreviousRemained ? 'both stay' : 'saved'),
    (failure: Error) => failure.cause,
  );
  // `codes` is emptied by the fake, so comparing it with an empty list proves that every scripted
  // write was made.
  expect([result, listZones(), next?.id, codes]).toEqual([outcome, zonesLeft, nextPreviousId, []]);
});
