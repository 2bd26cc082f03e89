import { defineApi } from '@/api/client/defineApi';
import { op, query } from '@/api/client/operation';

const secret = query('secret', 'secret');

/** Data exports for other systems. The app does not use them. */
export class ZODEXApi extends defineApi('ZODEXApi', '/garage', {
  v1ZodexCarCodesGet: op<[secret?: string]>('GET', '/v1/Zodex/CarCodes', [secret]),
  v1ZodexColorsGet: op<[secret?: string]>('GET', '/v1/Zodex/Colors', [secret]),
  v1ZodexDealersGet: op<[secret?: string]>('GET', '/v1/Zodex/Dealers', [secret]),
  v1ZodexFreeStockGet: op<[dealerId?: number, vin?: string, secret?: string]>('GET', '/v1/Zodex/FreeStock', [
    query('dealerId'),
    query('vin'),
    secret,
  ]),
}) {}
