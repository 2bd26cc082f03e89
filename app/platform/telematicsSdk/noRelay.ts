import type * as relay from './sandboxRelay';
import { unavailableSdk } from './unavailableSdk';

// Production builds use this file in place of `sandboxRelay.ts`.

export const isStandInAvailable: typeof relay.isStandInAvailable = false;

export const standInSdk: typeof relay.standInSdk = unavailableSdk;
