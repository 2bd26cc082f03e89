import { useQuery } from '@tanstack/react-query';
import type { Locale } from 'date-fns';

import { ScoringApi } from '@/services/backend/registry/telematics';
import type { GatedQueryOverrides, QueryOverrides } from '@/services/query/queryOverrides';
import { readRecord } from '@/services/query/responses';

import { getUnitQueryKey, onceUnitIsKnown } from '../queries';
import { type DrivingStyle, formatZavozTelematicsDrivingStyle } from './formatZavozTelematicsDrivingStyle';

const MINUTE_MS = 60_000;

export const useZavozDrivingStyleQuery = (
  unitId: string,
  dateLocale: Locale,
  options?: QueryOverrides<DrivingStyle>,
) =>
  useQuery({
    // The cached data contains formatted texts, so the key includes the language.
    queryKey: [...getUnitQueryKey(unitId), 'drivingStyle', dateLocale.code],
    queryFn: async () => {
      const { data } = readRecord(await ScoringApi.scoringControllerGetScoringStatistics(unitId));
      return formatZavozTelematicsDrivingStyle(data, dateLocale);
    },
    staleTime: 10 * MINUTE_MS,
    ...options,
  });

export const useZavozDrivingStyleAvailabilityQuery = (
  unitId: string,
  options?: GatedQueryOverrides<boolean>,
) =>
  useQuery({
    queryKey: [...getUnitQueryKey(unitId), 'drivingStyle', 'checked'],
    queryFn: async () =>
      readRecord(await ScoringApi.scoringControllerCheckScoring({ unitId })).isActive === true,
    staleTime: 30 * MINUTE_MS,
    ...options,
    ...onceUnitIsKnown(unitId, options),
  });
