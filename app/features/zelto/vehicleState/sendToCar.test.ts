import { QueryClient } from '@tanstack/react-query';

import type { ZAVCommandResult, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { cacheReport } from '@/services/query/cacheReport';

import { getTelematicsStateQueryKey, sendToCar } from './useTelematicsStateQuery';

const response = { vehicleState: { vin: 'A', engineState: false } };
const runs = { vin: 'A', engineState: true };

it.each<[string, ZAVVehicleState | undefined, boolean, ZAVCommandResult | undefined]>([
  ['with its response', undefined, true, response],
  ['without the state of a response that is older than a report', { vin: 'A' }, true, undefined],
  ['with the report of its effect, without a response', runs, false, { vehicleState: runs }],
])('a command ends %s', async (_, report, hasResponse, expected) => {
  const client = new QueryClient();
  let reply!: (result: ZAVCommandResult) => void;
  const command = () => new Promise<ZAVCommandResult>((resolve) => (reply = resolve));
  const end = sendToCar(client, 'A', command, ({ engineState }) => !!engineState);
  if (report) cacheReport(client, getTelematicsStateQueryKey('A'), report);
  if (hasResponse) reply(response);
  expect(await end).toEqual(expected);
  client.clear();
});
