import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

/** Requests a call about a special offer for a car in stock. */
export interface OfferForm {
  data: {
    phone: string;
    /** Names in the spelling of the stock service. */
    vehicle_brand: string;
    vehicle_model: string;
    vehicle_version: string;
    vehicle_color: string;
    vin: string;
    personal_data: true;
    vehicle: { id: string; collection_id: 'vehicles_vehicles' };
    city: string;
  };
}

export class OfferFormsApi extends defineApi('OfferFormsApi', '/offer-forms', {
  v1FormPost: op<[offerForm: OfferForm]>('POST', '/v1/form', [json('offerForm', 'required')]),
}) {}
