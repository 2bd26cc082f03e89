import { getRandomValues, randomUUID } from 'expo-crypto';

import type { RandomBytes, RandomId } from './types';

// Not the SDK's getRandomBytes: in development builds that one may fall back to Math.random.
export const randomBytes: RandomBytes = (count) => getRandomValues(new Uint8Array(count));

export const randomId: RandomId = () => randomUUID();
