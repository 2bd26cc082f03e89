import { createHttpInstance } from '@/services/backend/createHttpInstance';
import { buildConfig } from '@/services/config/buildConfig';

import { IDENTITY_TIME_LIMIT } from './identityTimeLimit';
import { IDPClient } from './IDPClient';
import { authInterceptor } from '../tokens/authInterceptor';

/** The app's one client of the identity service, on an HTTP instance of its own. */
export const IDPClientApi = new IDPClient(buildConfig.REACT_HYDRA_URL, createHttpInstance());

IDPClientApi.httpInstance.defaults.timeout = IDENTITY_TIME_LIMIT;
// Added last, so it runs first.
IDPClientApi.httpInstance.interceptors.request.use(authInterceptor);
