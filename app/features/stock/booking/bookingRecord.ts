import type { BookingRequestForm } from '@/api/payments/MobileApi';
import { toDialString } from '@/services/utils/phones';

import type { StockDealership, StockWarehouse } from '../queries/dealershipQueries';

export interface CheckoutForm {
  first_name: string;
  last_name: string;
  patronymic: string;
  region: string | null;
  dealership: StockDealership['id'] | null;
  phone: string;
  email: string;
  benefit: string | null;
  confirm_personal_data_processing_policy: boolean;
}

/** The city's dealerships that accept cars from the warehouse, sorted by the character codes of their names. */
export function getCityDealerships(
  city: string | null,
  warehouse?: StockWarehouse,
  dealerships: readonly StockDealership[] = [],
): StockDealership[] {
  if (!city || !warehouse) return [];
  const { dealers } = warehouse;
  return dealerships
    .filter(({ id, address }) => address?.city?.name === city && (!dealers?.length || dealers.includes(id)))
    .sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name));
}

const joinWords = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

export function getFullAddress(address: StockDealership['address']): string {
  if (!address) return '';
  const building = joinWords(address.streetTypeFull, address.street, address.house);
  return address.flat ? `${building}, ${joinWords(address.flatTypeFull, address.flat)}` : building;
}

/** Creates the body of the booking request. The form must be valid. */
export const getBookingRecord = (
  { benefit, region, phone, ...form }: CheckoutForm,
  { dealership, promo, vehicleId }: { dealership: StockDealership; promo: string; vehicleId: string },
): BookingRequestForm => ({
  ...form,
  region: region ?? '',
  dealership: dealership.name,
  dealership_id: dealership.id,
  dealership_address: getFullAddress(dealership.address),
  phone: toDialString(phone),
  ...(benefit && { benefit }),
  promo,
  confirm_personal_data_processing_policy: true,
  vehicle_id: vehicleId,
});
