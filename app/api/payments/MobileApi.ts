import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

export interface BookingRequestForm {
  first_name: string;
  last_name: string;
  patronymic: string;
  email: string;
  /** "+" and digits. */
  phone: string;
  /** Name of the city. */
  region: string;
  dealership: string;
  dealership_id: string | number;
  dealership_address: string;
  /** The `name` of a benefit that the shop service lists for the model. */
  benefit?: string;
  /** Promo or referral code, or an empty string. */
  promo: string;
  /** The service rejects a booking without this consent. */
  confirm_personal_data_processing_policy: true;
  vehicle_id: string;
}

export class MobileApi extends defineApi('MobileApi', '/payments', {
  bookingRequestPayServiceApiV1MobileFormsBookingRequestPost: op<[bookingRequestForm: BookingRequestForm]>(
    'POST',
    '/pay-service/api/v1/mobile/forms/booking-request',
    [json('bookingRequestForm', 'required')],
  ),
}) {}
