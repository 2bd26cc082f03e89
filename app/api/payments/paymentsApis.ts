/*
 * Lists the payment groups, two of which contain the same prepayment operation.
 */
import { DefaultApi } from './DefaultApi';
import { MobileApi } from './MobileApi';
import { ZeltoApi } from './ZeltoApi';

export const paymentsApis = [DefaultApi, MobileApi, ZeltoApi];
