import { DefaultApi } from '@/api/garage/DefaultApi';

import { createAuthorisedApi } from '../createApi';

export const GarageApi = createAuthorisedApi(DefaultApi);
