import { defineApi } from '@/api/client/defineApi';
import { json, op } from '@/api/client/operation';

/** Asks for a call about the special offer on one car of the stock. */
export interface OfferForm {
  data: {
    phone: string;
    /** Names, as the stock service spells them. */
    vehicle_brand: string;
    vehicle_model: string;
    vehicle_version: string;
    vehicle_color: string;
    vin: string;
    /** The consent to the processing of personal data. */
    personal_data: true;
    /** Points to the car's record in the stock service. */
    vehicle: { id: string; collection_id: 'vehicles_vehicles' };
    /** Name of the city. */
    city: string;
  };
}

export class OfferFormsApi extends defineApi('OfferFormsApi', '/offer-forms', {
  v1FormPost: op<[offerForm: OfferForm]>('POST', '/v1/form', [json('offerForm', 'required')]),
}) {}
