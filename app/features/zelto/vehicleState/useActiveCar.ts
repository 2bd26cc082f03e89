import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import {
  useZeltoTelematicsConfig,
  useZeltoTelematicsPermissionsQuery,
  useZeltoTelematicsVehiclesQuery,
} from '../queries';
import { useTelematicsStateQuery } from './useTelematicsStateQuery';

/** What is known of the active car; each part is absent until it has loaded. Asks nothing without such a car. */
export function useActiveCar() {
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const { data: vehicles } = useZeltoTelematicsVehiclesQuery({ enabled: !!vin });
  const { data: state } = useTelematicsStateQuery(vin);
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const { data: config, isLoading: isConfigLoading } = useZeltoTelematicsConfig({ enabled: !!vin });
  return { vin, vehicle: vin ? vehicles?.[vin] : undefined, state, permissions, config, isConfigLoading };
}
