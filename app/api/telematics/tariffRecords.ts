import type {
  GetPaymentWidgetDtoServiceEnum,
  TariffConnectionControllerGetTariffsServiceEnum,
} from './enumerations';

/** Length of one period. */
export type TariffDuration = 'MONTH' | 'YEAR';

export interface TariffResponse {
  code: string;
  service: TariffConnectionControllerGetTariffsServiceEnum;
  duration?: TariffDuration | null;
  /** Of one period, in roubles. */
  price: number;
  /** Numbers of periods that one booking may take. */
  min?: number | null;
  max?: number | null;
}

/** A tariff that the car has, or that is booked for it. */
export interface CurrentTariffResponse {
  /** "ACTIVE", "BOOKED" while it awaits payment, or another one. */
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
  /** Empty when there is none. */
  promoCode: string;
  /** Number of periods. */
  count: number;
}

/** A refusal arrives with a success status too: without `succeed` and `requestId` nothing was booked. */
export interface BookTariffResponse {
  succeed?: boolean;
  requestId?: string | null;
  bookingId?: string | null;
  /** Tells the user why booking failed. */
  clientMessage?: string | null;
}

export interface GetPaymentWidgetDto {
  vin: string;
  /** The booking's `requestId`. */
  bookingRequestId?: string;
  service: GetPaymentWidgetDtoServiceEnum;
}

export interface PaymentWidgetResponse {
  /** Address of the payment page. */
  url?: string | null;
  /** Why there is no such page. */
  error?: string | null;
}
