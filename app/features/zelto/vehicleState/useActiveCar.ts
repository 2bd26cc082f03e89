import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import {
  useZeltoTelematicsConfig,
  useZeltoTelematicsPermissionsQuery,
  useZeltoTelematicsVehiclesQuery,
} from '../queries';
import { useTelematicsStateQuery } from './useTelematicsStateQuery';

/** Data of the active car; each field is undefined until it has loaded. Sends no requests while no car is active. */
export function useActiveCar() {
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const { data: vehicles } = useZeltoTelematicsVehiclesQuery({ enabled: !!vin });
  const { data: state, isLoading: isStateLoading } = useTelematicsStateQuery(vin);
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const { data: config, isLoading: isConfigLoading } = useZeltoTelematicsConfig({ enabled: !!vin });
  const vehicle = vin ? vehicles?.[vin] : undefined;
  return { vin, vehicle, state, isStateLoading, permissions, config, isConfigLoading };
}
