import { type CollectionReference, defineCollectionApi } from '@/api/client/defineCollectionApi';

export interface StockBookingRequest {
  status: string;
  /** The booking was not paid in time. */
  isExpired: boolean;
  vehicle?: CollectionReference;
  brand?: CollectionReference;
}

/** The only stock collection with personal data: it returns only records of the signed-in user. */
export class ContentOrdersBookingRequestsApi extends defineCollectionApi<
  'OrdersBookingRequests',
  StockBookingRequest
>('OrdersBookingRequests') {}
