import { getRandomValues, randomUUID } from 'expo-crypto';

import type { RandomBytes, RandomId } from './types';

// Not `getRandomBytes`: in development builds it may use `Math.random`.
export const randomBytes: RandomBytes = (count) => getRandomValues(new Uint8Array(count));

export const randomId: RandomId = () => randomUUID();
