/*
 * Creates the shared identity client on an instance from `createHttpInstance` and completes its
 * setup.
 */
import { createHttpInstance } from '@/services/backend/createHttpInstance';
import { buildConfig } from '@/services/config/buildConfig';

import { IDENTITY_TIMEOUT_MS } from './identityTimeout';
import { IDPClient } from './IDPClient';
import { authInterceptor } from '../tokens/authInterceptor';

export const IDPClientApi = new IDPClient(buildConfig.REACT_HYDRA_URL, createHttpInstance());

// Covers requests sent through this instance; the flows library gets the same limit in its own
// configuration.
IDPClientApi.httpInstance.defaults.timeout = IDENTITY_TIMEOUT_MS;
// Runs first: axios calls request interceptors in reverse order.
IDPClientApi.httpInstance.interceptors.request.use(authInterceptor);
