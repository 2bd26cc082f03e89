/*
 * Lists the tour stops for cars in stock, from the model list to booking, payment and test drive.
 * Params name sandbox cars and models by id, and the expected texts come from their data or from
 * the app's texts. No stop here has a `prepare` step, so stops of the same user can share a start
 * of the app; the user object of the empty booking list puts that stop in another batch.
 */
import type { StockRouteParams } from '@/features/stock/routeParams';
import { users } from '@sandbox/data/users';

import type { TourTable } from '../stop';

/**
 * The dots in the price pattern match any separator between the digits, also a no-break space.
 */
export const stockTour: TourTable<StockRouteParams> = {
  StockListModels: { shows: /от 2.190.000/ },
  StockListCars: [
    { params: { modelId: 'stock-model-12', title: 'ARVEL X12' }, shows: 'Серый графит' },
    {
      variant: 'empty',
      params: { modelId: 'stock-model-140', title: 'ARVEL X14 GT' },
      shows: ({ shop }) => shop.noItems,
    },
  ],
  StockCarDetail: {
    params: { vehicleId: 'vehicle-12-2', title: 'ARVEL X12' },
    act: (page, { carStock }) => page.getByText(carStock.faq.bookingConfirmation).click(),
    shows: '+7 (800) 000-00-07',
  },
  StockFilters: {
    params: { modelId: 'stock-model-12' },
    act: (page) => page.getByRole('checkbox', { name: 'Красный' }).click(),
    shows: 'Подарок',
  },
  Checkout: { params: { vehicleId: 'vehicle-12-1' }, shows: ({ checkout }) => checkout.benefitLabel },
  CheckoutPrepay: {
    params: {
      data: {
        first_name: 'Вера',
        last_name: 'Дорожная',
        patronymic: 'Павловна',
        region: 'Москва',
        dealership: 'Север Моторс',
        dealership_id: 4201,
        dealership_address: 'улица Ясная 5',
        phone: '+79000000001',
        email: 'vera@example.com',
        promo: 'ZEZ2026',
        confirm_personal_data_processing_policy: true,
        vehicle_id: 'vehicle-12-1',
      },
    },
    shows: 'ARVEL X12',
  },
  CheckoutPaymentView: {
    // Unlike the shop's payment route, this one needs the car as well, so the fetched `url` is
    // merged with `vehicleId` and an empty `bookingData`.
    params: async ({ control }) => ({
      ...(await control<{ url: string }>('payments', {})),
      vehicleId: 'vehicle-12-1',
      bookingData: {},
    }),
    shows: { testId: 'PAYMENT_PAGE' },
    isOneScreen: true,
  },
  StockRequestSpecialOffer: { params: { vehicleId: 'vehicle-12-1' }, shows: { testId: 'CALL_ME_BTN' } },
  StockCarShare: {
    params: { vehicleId: 'vehicle-12-2', title: 'ARVEL X12' },
    shows: { testId: 'STOCK_SHARE.CODE' },
  },
  ScheduleTestdrive: { shows: /^[XY]\d+$/ },
  OrderCall: { params: { dealerPointId: 4201 }, shows: ({ arvel }) => arvel.sendRequest },
  BookingCarsList: [
    { shows: ({ shop }) => shop.myOrders.bookingStatuses.paid },
    { variant: 'empty', user: users[1], shows: ({ common }) => common.nothingFound },
  ],
};
