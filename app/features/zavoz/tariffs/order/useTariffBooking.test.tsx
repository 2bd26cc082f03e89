/*
 * Checks which error a failed payment attempt shows and how many bookings are made once it is
 * repeated. The API, the navigation and the logger are mocked, while the rest of the booking code
 * runs for real. Each case fails first, then gets good responses and has to reach the payment
 * page.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { useTariffBooking } from './useTariffBooking';

/**
 * The `mock` prefix is required: Jest moves `jest.mock` calls to the top of the file and lets
 * their factories use only outer variables named like this. They are read inside functions, so
 * they are set by the time they are called.
 */
const mockBook = jest.fn();
const mockGetPage = jest.fn();
const mockMove = jest.fn();
jest.mock('@/services/logger/aLogger');
jest.mock('@/services/backend/registry/telematics', () => ({
  TelematicsTariffConnectionApi: {
    tariffConnectionControllerBook: async () => ({ data: mockBook() }),
    tariffConnectionControllerGetPaymentWidget: async (body: object) => ({ data: mockGetPage(body) }),
  },
}));
// Both kinds of navigation report to the same mock, so that their order can be compared.
jest.mock('@/navigation/navigationRef', () => ({ navigateTo: (name: string) => mockMove(name) }));
jest.mock('@/navigation/useSafeNavigation', () => ({
  useSafeNavigation: () => ({
    whenFocused: (move: () => void) => move(),
    returnTo: (name: string) => mockMove(name),
  }),
}));

const client = new QueryClient();
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const tariff = { code: 'a', service: 'MONITORING', duration: 'MONTH', price: 1 } as const;
const booked = { succeed: true, requestId: 'request', bookingId: 'booking' };
const general = localizedStrings.errorBoundary.title;

beforeEach(() => jest.clearAllMocks());

// The last column counts the bookings of both attempts together: 2 if the booking itself failed, 1
// if just the payment page did.
it.each([
  ['a refusal', { succeed: false, clientMessage: 'Wrong code' }, {}, 'Wrong code', 2],
  ['a refusal without a message', { succeed: false }, {}, general, 2],
  ['a success without its request', { succeed: true }, {}, general, 2],
  ['a refused page', booked, { error: 'Bank is closed' }, 'Bank is closed', 1],
  ['a response without a page', booked, {}, general, 1],
])('after %s, shows an error and books again only if needed', async (_, booking, page, error, bookings) => {
  // The first booking gets the response of the case, and later ones succeed.
  mockBook.mockReturnValueOnce(booking).mockReturnValue(booked);
  mockGetPage.mockReturnValue(page);
  const order = { vin: 'VIN', tariff, count: 1, autoPayment: false, promoCode: '' };
  const { result } = renderHook(() => useTariffBooking(order), { wrapper });

  // Two taps in a row must act as one. Otherwise, the cases that expect a single booking would
  // count more.
  await act(async () => [result.current.pay(), result.current.pay()]);
  expect(result.current).toMatchObject({ error, isLoading: false });
  expect(mockMove).not.toHaveBeenCalled();

  // An address together with an error text still counts as success.
  mockGetPage.mockReturnValue({ url: 'https://bank.example', error: 'A warning' });
  await act(async () => result.current.pay());
  expect(mockBook).toHaveBeenCalledTimes(bookings);
  expect(mockGetPage).toHaveBeenLastCalledWith({
    vin: 'VIN',
    bookingRequestId: 'request',
    service: 'MONITORING',
  });
  // Each call holds one name, so `flat` gives the names in order: first the return to the remote
  // control, then the payment page.
  expect(mockMove.mock.calls.flat()).toEqual(['ZavozTelematicsRemoteControl', 'ZavozPayment']);
});
