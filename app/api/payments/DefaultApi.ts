import { defineApi } from '@/api/client/defineApi';
import { json, op, query, secretPlaceholder } from '@/api/client/operation';

import { prepaymentOperations } from './prepaymentOperations';

/** Used by forms on the website. The app uses `MobileApi`. */
export class DefaultApi extends defineApi('DefaultApi', '/payments', {
  ...prepaymentOperations,
  bookingInfoPayServiceApiV1FormsBookingInfoTokenGet: op<[token: string]>(
    'GET',
    '/pay-service/api/v1/forms/booking-info/{token}',
    [secretPlaceholder('token')],
  ),
  bookingRequestPayServiceApiV1FormsBookingRequestPost: op<
    [xCaptchaToken: string, bookingRequestForm: Record<string, unknown>]
  >('POST', '/pay-service/api/v1/forms/booking-request', [
    query('x_captcha_token', 'required', 'secret'),
    json('bookingRequestForm', 'required'),
  ]),
  confirmPaymentPayServiceApiV1FormsConfirmPaymentGet: op<
    [operation: string, status: string, mdOrder: string]
  >('GET', '/pay-service/api/v1/forms/confirm-payment', [
    query('operation', 'required'),
    query('status', 'required'),
    query('mdOrder', 'required'),
  ]),
  healthcheckPayServiceHealthcheckGet: op('GET', '/pay-service/healthcheck/'),
  registerErrorPaymentPayServiceApiV1FormsRegisterErrorPaymentGet: op<[orderId: string]>(
    'GET',
    '/pay-service/api/v1/forms/register-error-payment',
    [query('order_id', 'required')],
  ),
  registerPaymentPayServiceApiV1FormsRegisterPaymentPost: op<[registerPaymentForm: Record<string, unknown>]>(
    'POST',
    '/pay-service/api/v1/forms/register-payment',
    [json('registerPaymentForm', 'required')],
  ),
}) {}
