import type { EFbodyList } from '@/api/telematics/zeltoGeofenceRecords';
import { ZeltoTelematicsElectronicFenceApi } from '@/services/backend/registry/telematics';

import type { NewZone } from './zoneForm';
import { saveZone } from './zoneRequests';

jest.mock('@/services/backend/registry/telematics', () => ({ ZeltoTelematicsElectronicFenceApi: {} }));
jest.mock('@/services/logger/aLogger', () => ({ aLogger: { debugError: () => {} } }));

const shape = { radius: 100, alarmType: 0, fenceType: 0, leftLat: 55, leftLon: 37 } as const;
const edited: NewZone = { ...shape, name: 'new' };
const former: EFbodyList = { ...shape, name: 'old', id: 1, state: 0 };
const [OK, FULL, NO] = ['000000', 'A00352', 'A00085'];

/** A platform that answers the writes with these codes, in turn. */
function servePlatform(codes: string[]) {
  let zones = [former];
  let lastId = 1;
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

test.each([
  ['goes through', [OK, OK], 'saved', ['new on'], 1],
  ['is refused', [NO], NO, ['old off'], 1],
  ['cannot delete the former zone', [OK, NO], 'both stay', ['old off', 'new on'], 1],
  ['makes room in a full list', [FULL, OK, OK], 'saved', ['new on'], 1],
  ['cannot make room', [FULL, NO], NO, ['old off'], 1],
  ['is refused after making room', [FULL, OK, NO, OK, OK], NO, ['old off'], 2],
  ['cannot even put the former zone back', [FULL, OK, NO, NO], NO, [], undefined],
])('an edit that %s', async (_name, codes, outcome, zonesLeft, nextFormerId) => {
  const listZones = servePlatform(codes);
  let next: EFbodyList | undefined = former;
  const result = await saveZone('VIN', edited, { former, onFormerChange: (zone) => (next = zone) }).then(
    ({ hasFormerStayed }) => (hasFormerStayed ? 'both stay' : 'saved'),
    (failure: Error) => failure.cause,
  );
  expect([result, listZones(), next?.id, codes]).toEqual([outcome, zonesLeft, nextFormerId, []]);
});
