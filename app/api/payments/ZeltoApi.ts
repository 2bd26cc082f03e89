/*
 * Offers the shared prepayment operation under a group name of its own.
 */
import { defineApi } from '@/api/client/defineApi';

import { prepaymentOperations } from './prepaymentOperations';

export class ZeltoApi extends defineApi('ZeltoApi', '/payments', prepaymentOperations) {}
