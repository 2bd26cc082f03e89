import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';

import type { TariffConnectionControllerGetTariffsServiceEnum } from './enumerations';
import type {
  BookTariffDto,
  BookTariffResponse,
  CurrentTariffResponse,
  GetPaymentWidgetDto,
  PaymentWidgetResponse,
  TariffBookingResponse,
  TariffResponse,
} from './tariffRecords';

const serviceOfCar = [query('vin', 'required'), query('service', 'required')];

export class TelematicsTariffConnectionApi extends defineApi('TelematicsTariffConnectionApi', '/telematics', {
  tariffConnectionControllerBook: op<[bookTariffDto: BookTariffDto], BookTariffResponse>(
    'POST',
    '/v1/tariffs/book',
    [json('bookTariffDto', 'required')],
    'secured',
  ),
  tariffConnectionControllerGetActiveBooking: op<[id: string], TariffBookingResponse>(
    'GET',
    '/v1/tariffs/active-bookings/{id}',
    [],
    'secured',
  ),
  /** Without a VIN, returns bookings for all cars of the user. */
  tariffConnectionControllerGetActiveBookings: op<[vin?: string], TariffBookingResponse[]>(
    'GET',
    '/v1/tariffs/active-bookings',
    [query('vin')],
    'secured',
  ),
  tariffConnectionControllerGetCurrentTariffs: op<
    [vin: string, service: TariffConnectionControllerGetTariffsServiceEnum],
    CurrentTariffResponse[]
  >('GET', '/v1/tariffs/current', serviceOfCar, 'secured'),
  tariffConnectionControllerGetPaymentWidget: op<
    [getPaymentWidgetDto: GetPaymentWidgetDto],
    PaymentWidgetResponse
  >('POST', '/v1/tariffs/payment-widget', [json('getPaymentWidgetDto', 'required')], 'secured'),
  tariffConnectionControllerGetTariffs: op<
    [vin: string, service: TariffConnectionControllerGetTariffsServiceEnum],
    TariffResponse[]
  >('GET', '/v1/tariffs/available', serviceOfCar, 'secured'),
}) {}
