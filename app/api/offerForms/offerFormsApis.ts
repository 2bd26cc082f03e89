/*
 * Lists the groups of this service, currently one, in an array.
 */
import { OfferFormsApi } from './OfferFormsApi';

export const offerFormsApis = [OfferFormsApi];
