import { type TurboModule, TurboModuleRegistry } from 'react-native';

import { isStandInAvailable, standInSdk } from './sandboxRelay';
import type { ZAVTelematicsSdk } from './types';
import { wrapSdk } from './wrapSdk';

const native = TurboModuleRegistry.get<TurboModule & ZAVTelematicsSdk>('ZAVTelematics');

/** False in production builds without the SDK. Then show that remote control is unavailable. */
export const isTelematicsSdkAvailable = !!native || isStandInAvailable;

export const ZAVTelematics: ZAVTelematicsSdk = native ? wrapSdk(native) : standInSdk;
