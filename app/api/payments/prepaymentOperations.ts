import { op, query } from '@/api/client/operation';

/** Shared by two groups of the service. */
export const prepaymentOperations = {
  prepaymentPayServiceApiV1FormsPrepaymentGet: op<[firstName: string, phone: string]>(
    'GET',
    '/pay-service/api/v1/forms/prepayment',
    [query('first_name', 'required', 'secret'), query('phone', 'required', 'secret')],
  ),
};
