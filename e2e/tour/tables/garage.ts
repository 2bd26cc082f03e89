/*
 * Covers the garage tab, the pages of a car and the jobs. Much of the variety comes from who is
 * signed in: the default user, the fleet owner, a user with an empty garage or a guest. Requests
 * that the sandbox rejects for some of them are listed as `refusals`, so that their console
 * messages are expected.
 */
import type { GarageRouteParams } from '@/features/garage/routeParams';
import type { TabRouteParams } from '@/navigation/routeParams';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { fleetOwner, users } from '@sandbox/data/users';

import { garageOfGuest, carWithoutUnit } from '../../support/journey';
import { raiseSheet } from '../../support/sheets';
import type { Stop, TourTable } from '../stop';

/**
 * Shared by two stops of `CarPaint`, which make the same gesture and await different results.
 */
const raiseOrderSheet: Stop['act'] = (page, texts) => raiseSheet(page.getByTestId('CAR_PAINT.SHEET'), texts);

/**
 * The empty garage relies on the position of its owner in `users`, so reordering that list changes
 * the stop. The storage key is built from the enum and follows it if its value changes.
 */
export const garageTour: TourTable<GarageRouteParams & Pick<TabRouteParams, 'Garage'>> = {
  Garage: [
    { shows: { testId: 'CAR_CARD' }, backButton: 'none' },
    {
      variant: 'fleet',
      user: fleetOwner,
      store: { [`general:${GeneralStorageKeysEnum.GARAGE_CAROUSEL_MODE}`]: false },
      shows: 'Директорский',
      backButton: 'none',
    },
    {
      variant: 'guest',
      user: 'guest',
      shows: { testId: 'EMPTY_GARAGE' },
      refusals: [garageOfGuest],
      backButton: 'none',
    },
    { variant: 'empty', user: users[1], shows: (texts) => texts.myGarage.linkLS, backButton: 'none' },
  ],
  CarPaint: [
    { shows: 'Гоночные полосы' },
    { variant: 'order', act: raiseOrderSheet, shows: (texts) => texts.carService.visitDate },
    {
      variant: 'guest',
      user: 'guest',
      act: raiseOrderSheet,
      // A guest who raises the sheet is asked to sign in, where the `order` stop awaits the visit
      // date.
      shows: (texts) => texts.modals.service.authRequest.text,
    },
  ],
  JobsList: { shows: (texts) => texts.jobs.types.activate_vidod_card },
  JobDetail: {
    params: { id: 'job-cards', type: 'activate_vidod_card' },
    shows: 'Карта помощи на дороге выпущена',
  },
  CarRename: {
    params: { carId: '2b8c1f04-7f0e-4f59-8a34-5c1f6b9a0101' },
    // This route takes the long string id of a car, while `EnterLicensePlate` takes the number.
    shows: (texts) => texts.myGarage.enterNewCarName,
  },
  EnterLicensePlate: { params: { carId: 70101 }, shows: (texts) => texts.myGarage.enterNewCarLP },
  AddCar: [
    { shows: (texts) => texts.myGarage.addCarTitle },
    { variant: 'guest', user: 'guest', shows: (texts) => texts.myGarage.addCarTitle },
  ],
  CarDetails: [
    { params: { carId: 70101 }, shows: 'Серый графит', refusals: [carWithoutUnit] },
    { variant: 'booked visit', params: { carId: 70102 }, shows: 'Два Бренда Юг' },
    { variant: 'recall', params: { carId: 70103 }, shows: 'Отзывная кампания', refusals: [carWithoutUnit] },
  ],
};
