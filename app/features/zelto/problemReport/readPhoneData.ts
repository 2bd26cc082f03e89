import { Platform } from 'react-native';

import type { SendProblemDto } from '@/api/telematics/SupportTelematicsApi';
import { deviceInfo, getDeviceId, getDeviceState, getIsLowRamDevice } from '@/platform/deviceInfo';

/** Device data for the support team. Never rejects, so that the report can be sent without it. */
export async function readPhoneData(): Promise<SendProblemDto['additionalData']> {
  const { deviceName, systemVersion, appVersion: version, buildNumber, brand } = deviceInfo;
  const [details, isLowRamDevice] = await Promise.all([
    Promise.all([getDeviceState(), getDeviceId()]).then(
      ([state, uniqueId]) => ({ deviceName, ...state, uniqueId }),
      () => undefined,
    ),
    getIsLowRamDevice(),
  ]);
  return { ...details, systemVersion, version, buildNumber, brand, isLowRamDevice, platform: Platform.OS };
}
