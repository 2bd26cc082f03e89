import { OfferFormsApi } from '@/api/offerForms/OfferFormsApi';

import { createAuthorisedApi } from '../createApi';

export const RudeFormsApi = createAuthorisedApi(OfferFormsApi);
