import { defineApi } from '@/api/client/defineApi';
import { json, op, query } from '@/api/client/operation';
import type { PagedListResponse } from '@/api/client/responses';

import type { BookingCarResponseStatusEnum } from './enumerations';

export interface BookingCarResponse {
  id: string;
  status: BookingCarResponseStatusEnum;
  /** Id of the booking request in the stock service, which contains the car. */
  bookingRequestId: string;
  /** The promo code that was used. */
  referalCode?: string;
  dealershipId: string | number;
  dealership: string;
  dealershipAddress: string;
}

export interface BookingCarDto extends Partial<Omit<BookingCarResponse, 'id' | 'status'>> {
  /** The user who shared the car with this user. */
  userInvitingId?: string;
}

export class BookingCarApi extends defineApi('BookingCarApi', '/shop', {
  bookingCarControllerCreate: op<[bookingCarDto: BookingCarDto]>(
    'POST',
    '/v1/booking-car',
    [json('bookingCarDto', 'required')],
    'secured',
  ),
  bookingCarControllerFindMany: op<
    [pageTake?: number, pageSkip?: number],
    PagedListResponse<BookingCarResponse>
  >('GET', '/v1/booking-car', [query('page[take]'), query('page[skip]')], 'secured'),
}) {}
