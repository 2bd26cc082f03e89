/*
 * Lists the tour stops for the car telematics unit: remote control, history, settings and tariffs.
 * Two sandbox identities feed the params: `seededUnit` where a stop is about the unit and its
 * trips, `unitCar` for the remote control and the tariffs. Two helpers serve as `prepare` and
 * create what a stop needs beforehand, a booked tariff or a drive. Stops that use them run alone,
 * so they do not share a start with the plain variants.
 */
import type { ZavozRouteParams } from '@/features/zavoz/routeParams';
import { TARIFF_PROMO_CODE, tariffs } from '@sandbox/data/telematics/tariffs';
import { createUnitPast } from '@sandbox/data/telematics/unitPast';

import { getProviderPage } from '../../support/payment';
import { seededUnit, unitCar } from '../../support/unit';
import type { SandboxAccess, TourTable } from '../stop';

/**
 * Books one month of monitoring, after which the tariff screen is expected to offer payment
 * instead of cancellation.
 */
const bookTariff = ({ request }: SandboxAccess) =>
  request('/telematics/v1/tariffs/book', { vin: unitCar.vin, tariffCode: 'monitoring-month', count: 1 });

/**
 * Starts a drive of 12 points. With a step of 0 ms, the stop does not have to wait for the car to
 * move.
 */
const driveOff = ({ control }: SandboxAccess) =>
  control(`units/${seededUnit.vin}`, { drive: { points: 12, stepMs: 0, speedKm: 42 } });

export const zavozTour: TourTable<ZavozRouteParams> = {
  ZavozTelematicsRemoteControl: { params: unitCar, shows: { testId: 'ZAVOZ_COMMAND.HORN_ON' } },
  ZavozTelematicsProfile: { params: seededUnit, shows: seededUnit.vin },
  ZavozTelematicsActivation: [
    { shows: ({ arvel }) => arvel.contactDealer },
    {
      variant: 'hint',
      isOneScreen: true,
      act: (page, { telematics }) => page.getByRole('button', { name: telematics.activation.hint }).click(),
      shows: ({ telematics }) => telematics.activation.hint,
    },
  ],
  ZavozTelematicsLocation: {
    params: { vin: seededUnit.vin },
    shows: { testId: 'ZAVOZ_LOCATION.INFO' },
    isOneScreen: true,
  },
  ZavozTelematicsOnboarding: { shows: '1/10' },
  ZavozTelematicsSupport: [
    { shows: { testId: 'ZAVOZ_SUPPORT.CAR' } },
    {
      variant: 'form',
      params: { vin: unitCar.vin, isFromZavoz: true },
      shows: { testId: 'TEXT_AREA' },
      isIsolated: true,
    },
  ],
  ZavozBlockSettings: {
    params: seededUnit,
    // `last` depends on the order on the screen: a switch added after this one would be clicked
    // instead.
    act: (page) => page.getByRole('switch').last().click(),
    shows: { testId: 'VOLTAGE_VALUE' },
  },
  ZavozHistory: [
    { params: seededUnit, shows: ({ common }) => common.showMore },
    {
      variant: 'commands',
      params: seededUnit,
      act: (page, { telematics }) =>
        page.getByRole('tab', { name: telematics.zidaduSettings.tabsHistory.commands }).click(),
      shows: { testId: 'ZAVOZ_HISTORY.RECORD' },
    },
  ],
  ZavozHistoryTrip: {
    // Opens the first generated trip. Its `tripPoints` may be missing, and a trip without points
    // is then passed with `[]`. The `!` is not checked at run time: if no trip were generated, the
    // destructuring would throw.
    params: () => {
      const { tripPoints, ...trip } = createUnitPast({ latitude: 55.75, longitude: 37.62 }).trips[0]!;
      return { ...trip, tripPoints: tripPoints ?? [] };
    },
    shows: { testId: 'ZAVOZ_TRIP.START' },
    isOneScreen: true,
  },
  ZavozHistoryTripsList: {
    params: seededUnit,
    prepare: driveOff,
    shows: ({ telematics }) => telematics.location.currentTrip,
  },
  ZavozSettings: { params: seededUnit, shows: ({ telematics }) => telematics.support.title },
  ZavozTariff: [
    { params: unitCar, shows: ({ telematics }) => telematics.zavozTariffs.cancelTariff },
    {
      variant: 'booked',
      params: unitCar,
      prepare: bookTariff,
      shows: ({ telematics }) => telematics.zavozTariffs.payTariff,
    },
  ],
  ZavozTariffsList: [
    { params: unitCar, shows: { testId: 'TARIFF.control-month' } },
    {
      variant: 'yearly',
      params: unitCar,
      // Without `exact`, a name also matches as part of a longer one, so another button whose
      // label contains this text could be found too.
      act: (page, { telematics }) =>
        page.getByRole('button', { name: telematics.zavozTariffs.duration.YEAR, exact: true }).click(),
      shows: ({ telematics }) => telematics.zavozTariffs.alreadyActivated,
    },
  ],
  ZavozTariffOrder: { params: { ...unitCar, tariff: tariffs[0]! }, shows: 'Дистанционный запуск' },
  ZavozTariffDetail: { params: { tariffId: 'control-year' }, shows: 'Дистанционный запуск' },
  ZavozPayment: {
    // The route expects the address as `paymentUrl`, so `url` is taken out of the answer instead
    // of being spread.
    params: async ({ control }) => ({
      vin: unitCar.vin,
      paymentUrl: (await control<{ url: string }>('payments', {})).url,
    }),
    act: (page) => getProviderPage(page).getByRole('button').first().waitFor(),
    shows: { testId: 'PAYMENT_PAGE' },
    isOneScreen: true,
  },
  ZavozTariffOrderConfirmation: {
    params: { ...unitCar, tariff: tariffs[0]!, count: 3, autoPayment: true, promoCode: TARIFF_PROMO_CODE },
    shows: 'LUNARO Y23',
  },
  ZavozDrivingStyleScreen: {
    params: { ...seededUnit, licensePlateNumber: 'Е102КМ777' },
    shows: ({ telematics }) => telematics.zidaduSettings.drivingStyle.score[3],
  },
};
