import { DefaultApi } from '@/api/payments/DefaultApi';
import { MobileApi } from '@/api/payments/MobileApi';

import { createAuthorisedApi } from '../createApi';

export const BookingApi = createAuthorisedApi(DefaultApi);
export const PaymentsApi = createAuthorisedApi(MobileApi);
