import type { ZAVEventRecord } from '@/api/telematics/zeltoVehicleRecords';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';
import { assertNever } from '@/services/utils/assertNever';

import { ZeltoCommandCodeEnum as Code } from './ZeltoCommandCodeEnum';

export type ZAVEventPayload = string | number | Record<string, unknown>;

export interface ZAVEvent {
  event: Code;
  payload?: ZAVEventPayload;
}

/** Events with a single value, and its name. */
const valueNames: Partial<Record<Code, string>> = {
  [Code.SearchPoints]: 'search_content',
  [Code.SetAirTemperature]: 'set_temp',
  [Code.SetAirDuration]: 'set_result',
};

/** Events that include all fields of the payload. */
const detailedCodes = [
  Code.ElectronicFenceAdd,
  Code.ElectronicFenceRemove,
  Code.VehicleBind,
  Code.VehicleUnbind,
  Code.VehicleInfoEdit,
  Code.ShareVehicleAdd,
  Code.ShareVehicleRevoke,
];

function listValues({ event, payload }: ZAVEvent): ZAVEventRecord['valueList'] {
  if (!Object.values(Code).includes(event)) assertNever(event as never);
  if (payload === undefined) return [];
  const name = valueNames[event];
  if (name) return [{ pValue: name, value: String(payload) }];
  if (!detailedCodes.includes(event)) return [];
  return Object.entries(payload).map(([pValue, value]) => ({ pValue, value: String(value ?? '') }));
}

/** Reports several user actions to the platform and to analytics. Never rejects. */
export async function logZAVEventsToTSP(
  vin: string | null | undefined,
  events: readonly ZAVEvent[],
  happenTime = Date.now(),
): Promise<void> {
  if (!vin) return;
  try {
    const records = events.map((item) => ({ func: item.event, happenTime, valueList: listValues(item) }));
    records.forEach((record) => void trackAnalyticsEvent(`zav_${record.func}`, record));
    await ZeltoTelematicsVehicleApi.zeltoVehicleControllerEventTrackingSend({
      data: records.map((record) => ({ ...record, vin })),
    });
  } catch {
    // Ignore errors: they must not affect the action itself.
  }
}

/** Reports one user action. `happenTime` is a Unix timestamp in milliseconds. */
export const logZAVEventToTSP = (
  vin: string | null | undefined,
  func: Code,
  payload?: ZAVEventPayload,
  happenTime?: number,
): Promise<void> => logZAVEventsToTSP(vin, [{ event: func, payload }], happenTime);
