import type { TariffBookingResponse, TariffResponse } from '@/api/telematics/tariffRecords';

import { isoFromNow } from '../dates';

/** A tariff of the telematics service. Its name and services are in the app configuration. */
export interface Tariff extends TariffResponse {
  name: string;
  services: string[];
}

const monitoring = ['Положение на карте', 'История поездок', 'Стиль вождения'];
const control = ['Дистанционный запуск', 'Управление замками', 'Уведомления о тревоге'];

export const tariffs: Tariff[] = [
  {
    code: 'control-month',
    service: 'SUBSCRIPTION',
    duration: 'MONTH',
    price: 390,
    min: 1,
    max: 11,
    name: 'Управление',
    services: control,
  },
  {
    code: 'control-year',
    service: 'SUBSCRIPTION',
    duration: 'YEAR',
    price: 3900,
    min: 1,
    max: 3,
    name: 'Управление',
    services: control,
  },
  {
    code: 'monitoring-month',
    service: 'MONITORING',
    duration: 'MONTH',
    price: 290,
    min: 1,
    max: 11,
    name: 'Мониторинг',
    services: monitoring,
  },
  {
    code: 'monitoring-year',
    service: 'MONITORING',
    duration: 'YEAR',
    price: 2900,
    min: 1,
    max: 3,
    name: 'Мониторинг',
    services: monitoring,
  },
];

/** Reduces the price by ten per cent. */
export const TARIFF_PROMO_CODE = 'WINTER';

export interface TariffBooking extends TariffBookingResponse {
  count: number;
  autoPayment: boolean;
  /** Roubles. */
  amount: number;
  /** End of the paid period. */
  to?: string;
}

/** The first owner's tariff is paid for the rest of a year. */
export const createTariffBookings = (): TariffBooking[] => [
  {
    id: 'booking-1',
    requestId: 'request-1',
    vin: 'XLNY23C31P0000102',
    tariffCode: 'control-year',
    count: 1,
    autoPayment: false,
    amount: 3900,
    isPaid: true,
    to: isoFromNow(240),
  },
];
