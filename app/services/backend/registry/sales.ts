import { DefaultApi } from '@/api/sales/DefaultApi';

import { createAuthorisedApi } from '../createApi';

export const SalesApi = createAuthorisedApi(DefaultApi);
