import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import type { VisitRequest } from './postVisit';
import { useBookAtDealer } from './useBookAtDealer';

const mockReadClient = jest.fn();
const mockChangeDealer = jest.fn();
const mockBook = jest.fn();
jest.mock('@/services/backend/registry/garage', () => ({
  GarageApi: {
    v1ClientInfoGet: () => mockReadClient(),
    v1DealerChangeDealerPut: async (id: number) => ({ data: mockChangeDealer(id) }),
    v1ServiceRecordPost: async () => ({ data: await mockBook() }),
  },
}));

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={new QueryClient()}>{children}</QueryClientProvider>
);
const visit = {
  car: { carId: 1 },
  licensePlate: '',
  date: new Date(),
  category: { CategoryId: 1 },
  location: { code: '7' },
  comment: '',
} as VisitRequest;

afterEach(() => jest.useRealTimers());

it.each([
  ['is the chosen dealer', async () => ({ data: { PersonalDealerPointId: 7 } }), []],
  ['is another dealer', async () => ({ data: { PersonalDealerPointId: 8 } }), [[7]]],
  ['cannot be read', () => Promise.reject(new Error('Bad gateway')), [[7]]],
  ['is not read in time', () => new Promise(() => undefined), [[7]]],
])('books at the chosen dealer when the personal one %s', async (_, readClient, changes) => {
  jest.useFakeTimers();
  mockChangeDealer.mockClear();
  mockBook.mockClear();
  mockReadClient.mockImplementation(readClient);
  const { result } = renderHook(useBookAtDealer, { wrapper });
  void result.current(visit);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(mockChangeDealer.mock.calls).toEqual(changes);
  expect(mockBook).toHaveBeenCalledTimes(1);
});

it.each([
  ['is booked', async () => undefined],
  ['fails', () => Promise.reject(new Error('Bad gateway'))],
])('waits for the previous visit, which %s', async (_, end) => {
  jest.useFakeTimers();
  mockReadClient.mockImplementation(async () => ({ data: { PersonalDealerPointId: 7 } }));
  mockChangeDealer.mockClear();
  let endPrevious = () => {};
  mockBook.mockReset().mockReturnValueOnce(new Promise<void>((resolve) => (endPrevious = resolve)).then(end));
  const { result } = renderHook(useBookAtDealer, { wrapper });
  const visits = [visit, { ...visit, location: { code: '8' } } as VisitRequest].map(result.current);
  const results = Promise.allSettled(visits);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(mockChangeDealer).not.toHaveBeenCalled();

  endPrevious();
  await act(() => results);
  expect(mockChangeDealer.mock.calls).toEqual([[8]]);
  expect(mockBook).toHaveBeenCalledTimes(2);
});
