import { DefaultApi } from '@/api/payments/DefaultApi';

import { handlersFor } from '../handler';

export const handlers = handlersFor(DefaultApi, {
  healthcheckPayServiceHealthcheckGet: () => ({ status: 'ok' }),
});
