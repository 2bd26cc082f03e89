import type { ZAVTelematicsSdk } from './types';
import { unavailableSdk } from './unavailableSdk';

export const isTelematicsSdkAvailable: boolean = false;

// Placeholder: a simulated car will take this place in the browser.
export const ZAVTelematics: ZAVTelematicsSdk = unavailableSdk;
