/*
 * Checks how one user action becomes a report: each row gives an event code, a payload and the
 * value list expected for it. The request is made to fail, so the awaited call also covers that
 * the caller is spared the error.
 */
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { ZeltoTelematicsVehicleApi } from '@/services/backend/registry/telematics';

import { logZAVEventToTSP } from './logZAVEventToTSP';
import { ZeltoCommandCodeEnum as Code } from './ZeltoCommandCodeEnum';

// Without a factory, Jest replaces the exports with mocks that record their calls.
jest.mock('@/services/analytics/analyticsTracking');

it.each([
  [Code.EngineStart, 'ignored', []],
  [Code.SetAirTemperature, 22.5, [{ pValue: 'set_temp', value: '22.5' }]],
  [
    Code.ElectronicFenceAdd,
    { fence_type: 0, fence_scope: undefined },
    [
      { pValue: 'fence_type', value: '0' },
      { pValue: 'fence_scope', value: '' },
    ],
  ],
])(
  'reports %s with %j, to analytics without the VIN, and never rejects',
  async (func, payload, valueList) => {
    const send = jest
      .spyOn(ZeltoTelematicsVehicleApi, 'zeltoVehicleControllerEventTrackingSend')
      .mockRejectedValue(new Error('Down'));
    await logZAVEventToTSP('VIN', func, payload, 5);
    // Compares with the last call, so calls recorded by earlier rows don't matter.
    expect(send).toHaveBeenLastCalledWith({ data: [{ func, happenTime: 5, vin: 'VIN', valueList }] });
    expect(trackAnalyticsEvent).toHaveBeenLastCalledWith(`zav_${func}`, { func, happenTime: 5, valueList });
  },
);
