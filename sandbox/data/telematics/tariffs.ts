import type { TariffBookingResponse, TariffResponse } from '@/api/telematics/tariffRecords';

import { isoFromNow } from '../dates';

/** A tariff of the telematics service; its name and services reach the app through the app configuration. */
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

/** Takes a tenth off the bill. */
export const TARIFF_PROMO_CODE = 'WINTER';

export interface TariffBooking extends TariffBookingResponse {
  count: number;
  autoPayment: boolean;
  /** In roubles. */
  amount: number;
  /** End of the paid time. */
  to?: string;
}

/** The first owner's unit is under control for the rest of a year. */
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
