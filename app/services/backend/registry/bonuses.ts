import { BonusesApi as BonusesApiClass } from '@/api/bonuses/BonusesApi';

import { createAuthorisedApi } from '../createApi';
export const BonusesApi = createAuthorisedApi(BonusesApiClass);
