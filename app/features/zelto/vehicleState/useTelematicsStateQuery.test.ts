import { QueryClient } from '@tanstack/react-query';

import type { ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { cacheReport } from '@/services/query/cacheReport';

import { getTelematicsStateQueryKey } from './useTelematicsStateQuery';

const VIN = 'XAVX12E47N0000101';
const queryKey = getTelematicsStateQueryKey(VIN);

it.each([
  ['first', undefined],
  ['next', { engineState: false }],
])('keeps the reported state when the response to the %s read arrives later', async (_name, known) => {
  const client = new QueryClient();
  if (known) client.setQueryData(queryKey, known);
  let respond!: (state: ZAVVehicleState) => void;
  const reading = client.fetchQuery<ZAVVehicleState>({
    queryKey,
    queryFn: () => new Promise((resolve) => (respond = resolve)),
  });

  cacheReport(client, queryKey, { engineState: true });
  respond({ engineState: false });
  await reading;
  expect(client.getQueryData(queryKey)).toEqual({ engineState: true });
  client.clear();
});
