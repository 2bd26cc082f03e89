import { type AxiosInstance, getAdapter } from 'axios';

import { authInterceptor } from '@/services/auth/tokens/authInterceptor';
import { ENABLE_API_LOGGING, IS_DEV } from '@/services/constants/flags';

import { createHttpInstance, type RequestStep } from './createHttpInstance';
import { limitReads } from './limitReads';
import { bindToUser } from './steps/bindToUser';
import {
  loggingErrorInterceptor,
  loggingRequestInterceptor,
  loggingResponseInterceptor,
} from './steps/loggingInterceptors';
import { mindboxInterceptor } from './steps/mindboxInterceptor';
import { rejectWebPages } from './steps/rejectWebPages';
import { limitRequestTime, rejectLateMutations } from './steps/timeLimits';

const isLogged = IS_DEV && ENABLE_API_LOGGING;

function createBackendInstance(steps: RequestStep[]): AxiosInstance {
  const instance = createHttpInstance([
    ...(isLogged ? [loggingRequestInterceptor] : []),
    limitRequestTime,
    ...steps,
  ]);
  instance.defaults.adapter = limitReads(getAdapter(instance.defaults.adapter));
  instance.interceptors.response.use(rejectWebPages);
  if (isLogged) instance.interceptors.response.use(loggingResponseInterceptor, loggingErrorInterceptor);
  return instance;
}

/** For operations that need no sign-in. Never sends the access token. */
export const publicHttpInstance = createBackendInstance([mindboxInterceptor]);

/** Sends the access token if the user is signed in. */
export const authorisedHttpInstance = createBackendInstance([
  bindToUser,
  mindboxInterceptor,
  rejectLateMutations(authInterceptor),
]);
