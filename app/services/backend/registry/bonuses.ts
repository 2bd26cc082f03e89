import { createAuthorisedApi } from '../createApi';

export const createBonusesApiInstance = createAuthorisedApi;
