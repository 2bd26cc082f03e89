import type {
  GetPaymentWidgetDtoServiceEnum,
  TariffConnectionControllerGetTariffsServiceEnum,
} from './enumerations';

export type TariffDuration = 'MONTH' | 'YEAR';

export interface TariffResponse {
  code: string;
  service: TariffConnectionControllerGetTariffsServiceEnum;
  duration?: TariffDuration | null;
  /** Price of one period in roubles. */
  price: number;
  /** Minimum and maximum number of periods in one booking. */
  min?: number | null;
  max?: number | null;
}

/** An active tariff of the car, or a booked one. */
export interface CurrentTariffResponse {
  /** "ACTIVE", "BOOKED" (not paid yet), or other values. */
  status: string;
  /** End of the paid period. */
  to?: string | null;
  tariff: TariffResponse;
  bookingId?: string | null;
  requestId?: string | null;
}

export interface TariffBookingResponse {
  id: string;
  vin: string;
  tariffCode: string;
  requestId: string;
  isPaid: boolean;
}

export interface BookTariffDto {
  tariffCode: string;
  vin: string;
  autoPaymentInterval: TariffDuration;
  autoPayment: boolean;
  /** Empty string if there is none. */
  promoCode: string;
  /** Number of periods. */
  count: number;
}

/** A success status can be an error: without `succeed` and `requestId` nothing was booked. */
export interface BookTariffResponse {
  succeed?: boolean;
  requestId?: string | null;
  bookingId?: string | null;
  /** Error text for the user. */
  clientMessage?: string | null;
}

export interface GetPaymentWidgetDto {
  vin: string;
  /** `requestId` of the booking. */
  bookingRequestId?: string;
  service: GetPaymentWidgetDtoServiceEnum;
}

export interface PaymentWidgetResponse {
  url?: string | null;
  /** Why there is no payment page. */
  error?: string | null;
}
