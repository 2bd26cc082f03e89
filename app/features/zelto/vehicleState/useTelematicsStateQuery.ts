import { type QueryClient, useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVCommandResult, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { cacheReport } from '@/services/query/cacheReport';
import { dropDataOnError } from '@/services/query/dropDataOnError';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { refreshQueries } from '@/services/query/refreshQueries';

import { retrieveZeltoTelematicsCredentials } from '../connection/credentials';
import { DroppedCallError, hasSDKCode } from '../connection/failures';
import { INVALID_TOKEN_CODE } from '../constants';

export const getTelematicsStateQueryKey = (vin?: string | null) =>
  ['zelto-telematics', vin?.toUpperCase(), 'state'] as const;

const isStateOf = (vin: string | null, state: ZAVVehicleState) =>
  state.vin?.toUpperCase() === vin?.toUpperCase();

async function readWithFreshToken(vin: string): Promise<ZAVVehicleState> {
  try {
    return await ZAVTelematics.getVehicleState();
  } catch (failure) {
    const token =
      hasSDKCode(failure, INVALID_TOKEN_CODE) && (await retrieveZeltoTelematicsCredentials(vin, true))?.token;
    if (!token) throw failure;
    ZAVTelematics.setNewToken(token);
    return ZAVTelematics.getVehicleState();
  }
}

/** The SDK returns the state of the connected car. Rejects if that is another car by now. */
async function readVehicleState(vin: string): Promise<ZAVVehicleState> {
  const state = await readWithFreshToken(vin);
  if (state.vin && !isStateOf(vin, state)) throw new DroppedCallError('The state is that of another car');
  return state;
}

/** Reads the car's state. The SDK serves only the active car: enable it for no other VIN. */
export const useTelematicsStateQuery = (vin?: string | null, options?: QueryOverrides<ZAVVehicleState>) =>
  dropDataOnError(
    useQuery<ZAVVehicleState>({
      queryKey: getTelematicsStateQueryKey(vin),
      queryFn: () => readVehicleState(vin ?? ''),
      staleTime: Infinity,
      enabled: !!vin,
      // The SDK has its own connection and reports its failures, so React Query must not pause offline.
      networkMode: 'always',
      // Refetch: state updates and command responses sent while the app was offline are lost.
      refetchOnReconnect: 'always',
      refetchOnWindowFocus: 'always',
      ...options,
    }),
  );

/**
 * Sends a command. Resolves with the response, or as soon as the car reports the effect, as a response may be late or
 * lost. Resolves with undefined if the car has reported its state since: the state in the response may be older.
 */
export function sendToCar(
  client: QueryClient,
  vin: string | null,
  command: () => Promise<ZAVCommandResult | void>,
  isDone?: (state: ZAVVehicleState) => boolean,
): Promise<ZAVCommandResult | void> {
  const sentAt = Date.now();
  const getReport = () => {
    const state = client.getQueryState<ZAVVehicleState>(getTelematicsStateQueryKey(vin));
    return state && state.dataUpdatedAt >= sentAt ? state.data : undefined;
  };
  return new Promise((resolve, reject) => {
    const unsubscribe = client.getQueryCache().subscribe(() => {
      const vehicleState = getReport();
      if (vehicleState && isDone?.(vehicleState)) resolve({ vehicleState });
    });
    command()
      .then((result) => resolve(getReport() ? undefined : result), reject)
      .finally(unsubscribe);
  });
}

/** Caches the state in a command's response, or refetches the state if there is none. Never rejects. */
export async function cacheCommandResult(client: QueryClient, vin: string | null, result?: ZAVCommandResult) {
  const state = result?.vehicleState;
  if (state?.vin && isStateOf(vin, state)) cacheReport(client, getTelematicsStateQueryKey(vin), state);
  else await refreshQueries(client, [getTelematicsStateQueryKey(vin)]);
}
