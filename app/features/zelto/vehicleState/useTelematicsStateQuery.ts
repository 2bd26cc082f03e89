import { type QueryClient, useQuery } from '@tanstack/react-query';

import { ZAVTelematics } from '@/platform/telematicsSdk';
import type { ZAVCommandResult, ZAVVehicleState } from '@/platform/telematicsSdk/types';
import { dropDataOnError } from '@/services/query/dropDataOnError';
import type { QueryOverrides } from '@/services/query/queryOverrides';
import { refreshQueries } from '@/services/query/refreshQueries';
import { takeReport } from '@/services/query/takeReport';

import { retrieveZeltoTelematicsCredentials } from '../connection/credentials';
import { DroppedCallError, hasSDKCode } from '../connection/failures';
import { INVALID_TOKEN_CODE } from '../constants';

export const getTelematicsStateQueryKey = (vin?: string | null) =>
  ['zelto-telematics', vin?.toUpperCase(), 'state'] as const;

const isOf = (vin: string | null, state: ZAVVehicleState) => state.vin?.toUpperCase() === vin?.toUpperCase();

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

/** Asks the SDK, which answers for the car that it is connected to: fails when that is another one by now. */
async function readVehicleState(vin: string): Promise<ZAVVehicleState> {
  const state = await readWithFreshToken(vin);
  if (state.vin && !isOf(vin, state)) throw new DroppedCallError('The state is that of another car');
  return state;
}

/** What the car reports of itself. The SDK knows the active car alone: run it for no other VIN. */
export const useTelematicsStateQuery = (vin?: string | null, options?: QueryOverrides<ZAVVehicleState>) =>
  dropDataOnError(
    useQuery<ZAVVehicleState>({
      queryKey: getTelematicsStateQueryKey(vin),
      queryFn: () => readVehicleState(vin ?? ''),
      staleTime: Infinity,
      enabled: !!vin,
      // The SDK has a link of its own and tells when it is lost.
      networkMode: 'always',
      // What the car has pushed meanwhile is lost, and so may be the answer to a command that it has obeyed.
      refetchOnReconnect: 'always',
      refetchOnWindowFocus: 'always',
      ...options,
    }),
  );

/**
 * Sends a command. It ends with the response, or as soon as the car reports what the command was for: a response may
 * be late or lost. The response has no state when the car has reported since, as its state may be the older one.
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

/** Takes the state that a command has answered with; without one, has it read again. Never fails. */
export async function cacheCommandResult(client: QueryClient, vin: string | null, result?: ZAVCommandResult) {
  const state = result?.vehicleState;
  if (state?.vin && isOf(vin, state)) takeReport(client, getTelematicsStateQueryKey(vin), state);
  else await refreshQueries(client, [getTelematicsStateQueryKey(vin)]);
}
