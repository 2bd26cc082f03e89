import { queryOptions, replaceEqualDeep, useQuery } from '@tanstack/react-query';

import type { SendCommandDto, TelematicsCommandState } from '@/api/telematics/unitRecords';
import { TelematicsCommandsHistoryApi, TelematicsUnitsApi } from '@/services/backend/registry/telematics';
import type { GatedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readList, readRecord } from '@/services/query/responses';
import { convertArrayToRecord } from '@/services/utils/values';

import { getUnitQueryKey, onceUnitIsKnown } from '../queries';

const COMMANDS_STAY_FRESH = 20 * 60_000;

/** Keys are mobile codes. */
export type AvailableCommands = Partial<Record<string, SendCommandDto>>;
export type ExecutingCommands = Partial<Record<string, TelematicsCommandState>>;

export const hasEnded = (state: TelematicsCommandState | undefined): boolean =>
  state?.result === 'SUCCESS' || state?.result === 'FAILED' || state?.result === 'TIMEOUT';

export const getTelematicsAvailableCommandsQueryOptions = (unitId: string) =>
  queryOptions<AvailableCommands>({
    queryKey: [...getUnitQueryKey(unitId), 'commands', 'available'],
    queryFn: async () =>
      convertArrayToRecord({
        array: readList(await TelematicsUnitsApi.securityObjectControllerGetAvailableCommands(unitId)),
        keySelector: ({ mobileCode }) => mobileCode,
      }),
  });

export const useTelematicsAvailableCommandsQuery = (
  unitId: string,
  options?: GatedQueryOverrides<AvailableCommands>,
) =>
  useQuery({
    ...getTelematicsAvailableCommandsQueryOptions(unitId),
    staleTime: COMMANDS_STAY_FRESH,
    ...options,
    ...onceUnitIsKnown(unitId, options),
  });

export const getExecutingCommandsKey = (unitId: string) => [
  ...getUnitQueryKey(unitId),
  'commands',
  'executing',
];

export const getTelematicsExecutingCommandsQueryOptions = (
  unitId: string,
  options?: QueryOverrides<ExecutingCommands>,
) =>
  queryOptions<ExecutingCommands>({
    queryKey: getExecutingCommandsKey(unitId),
    queryFn: async () =>
      convertArrayToRecord({
        array: readList(await TelematicsUnitsApi.securityObjectControllerGetExecutingCommands(unitId)),
        keySelector: ({ command }) => command,
      }),
    ...options,
  });

export const getTelematicsCommandStateQueryKey = (unitId: string, commandId: string) => [
  ...getExecutingCommandsKey(unitId),
  commandId,
];

export const getTelematicsCommandStateQueryOptions = (unitId: string, commandId: string) =>
  queryOptions<TelematicsCommandState>({
    queryKey: getTelematicsCommandStateQueryKey(unitId, commandId),
    queryFn: async () =>
      readRecord(await TelematicsCommandsHistoryApi.historyCommandControllerGetExecutableCommand(commandId)),
    // A late response or message must not replace the final result with an earlier state.
    structuralSharing: (kept, next) =>
      hasEnded(kept as TelematicsCommandState | undefined) && !hasEnded(next as TelematicsCommandState)
        ? kept
        : replaceEqualDeep(kept, next),
  });
