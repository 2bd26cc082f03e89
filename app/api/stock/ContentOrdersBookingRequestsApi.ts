import { type CollectionReference, defineCollectionApi } from '@/api/client/defineCollectionApi';

export interface StockBookingRequest {
  status: string;
  /** The time for paying has run out. */
  isExpired: boolean;
  vehicle?: CollectionReference;
  brand?: CollectionReference;
}

/** The only stock collection that knows its reader: the others are public. */
export class ContentOrdersBookingRequestsApi extends defineCollectionApi<
  'OrdersBookingRequests',
  StockBookingRequest
>('OrdersBookingRequests') {}
