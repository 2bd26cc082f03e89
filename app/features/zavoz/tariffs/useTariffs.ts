import { useMemo } from 'react';

import { useAppConfigQuery } from '@/services/appConfig/queries';
import { AppConfigKeyEnum } from '@/services/constants/appConfig';

import { useZavozTelematicsCurrentTariffsQuery, useZavozTelematicsTariffsListQuery } from './queries';
import { findTariffDetail, groupTariffs } from './tariffRules';

/** The name and the description of a tariff come from the app configuration, not from the telematics service. */
export function useZavozTelematicsTariffDetail(code: string) {
  const config = useAppConfigQuery();
  const tariffDetail = findTariffDetail(config.data?.[AppConfigKeyEnum.TariffsDetailsList], code);
  return { tariffDetail, isLoading: config.isLoading, query: config };
}

/** Available tariffs by duration. Pass `queries` to `QueryView`. */
export function useZavozTelematicsAvailableTariffsListController(vin: string) {
  const current = useZavozTelematicsCurrentTariffsQuery(vin);
  const available = useZavozTelematicsTariffsListQuery(vin);
  const details = useAppConfigQuery().data?.[AppConfigKeyEnum.TariffsDetailsList];
  const filteredAvailableTariffsList = useMemo(
    () => groupTariffs({ available: available.data, current: current.data, details }),
    [available.data, current.data, details],
  );
  return {
    filteredAvailableTariffsList,
    isLoading: current.isLoading || available.isLoading,
    queries: [current, available] as const,
  };
}
