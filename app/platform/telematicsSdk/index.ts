import { type TurboModule, TurboModuleRegistry } from 'react-native';

import type { ZAVTelematicsSdk } from './types';
import { unavailableSdk } from './unavailableSdk';
import { wrapSdk } from './wrapSdk';

const native = TurboModuleRegistry.get<TurboModule & ZAVTelematicsSdk>('ZAVTelematics');

/** False in builds without the maker's SDK: remote control has to say that it is unavailable. */
export const isTelematicsSdkAvailable = native !== null;

// Placeholder: development builds without the SDK will get a simulated car here.
export const ZAVTelematics: ZAVTelematicsSdk = native ? wrapSdk(native) : unavailableSdk;
