import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { GarageApi } from '@/services/backend/registry/garage';
import { ExternalCarsApi, UserCarsApi } from '@/services/backend/registry/users';
import { aLogger } from '@/services/logger/aLogger';
import { queryConfig } from '@/services/query/queryClient';
import { wait } from '@/services/utils/wait';

import { type CarsControllerOptions, useCarsController } from './useCarsController';

jest.mock('./dealerSystem/useIsAuthorizedLSQueryEnabled', () => ({
  useIsAuthorizedLSQueryEnabled: () => true,
}));

const own = {
  vin: 'OWN-1',
  carId: 1,
  carDescr: '',
  isOwner: true,
  productionYear: 0,
  warrantyBeginDate: '03.02.2024',
};
const byLogin = {
  vin: 'LENT-42',
  carId: 2,
  carDescr: 'X12',
  isOwner: false,
  warrantyBeginDate: '31.02.2024',
};
const foreign = { vin: 'FOREIGN-3', carId: 3, isOwner: false };
const tied = ({ vin }: { vin: string }) => ({ id: `id-${vin}`, vin, name: vin, lsCarTypeId: 301 });

const answer = (data: unknown, delay = 10) => wait(delay).then(() => ({ data }) as never);
const clientInfo = jest.spyOn(GarageApi, 'v1ClientInfoGet');
const backendList = jest.spyOn(UserCarsApi, 'userCarControllerFindMany');
const create = jest.spyOn(UserCarsApi, 'userCarControllerCreate');

let client: QueryClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const hold = (options?: CarsControllerOptions) =>
  renderHook(() => useCarsController({ includeTelematicsCars: false, ...options }), { wrapper }).result;
// In steps: effects run only when a step has ended.
const pass = async (steps = 10) => {
  for (let step = 0; step < steps; step++) await act(() => jest.advanceTimersByTimeAsync(500));
};

beforeEach(() => {
  jest.useFakeTimers();
  client = new QueryClient({ defaultOptions: queryConfig });
  clientInfo.mockReset().mockImplementation(() => answer({ Login: '42' }, 800));
  backendList.mockReset().mockImplementation(() => answer({ data: [tied(own), tied(byLogin)] }));
  create.mockReset();
  jest
    .spyOn(ExternalCarsApi, 'externalCarsControllerFindManyFromLs')
    .mockImplementation(() => answer({ data: [own, byLogin, foreign] }));
  jest.spyOn(aLogger, 'error').mockImplementation();
});
afterEach(() => client.clear());

test.each([
  ['comes late', () => answer({ Login: '42' }, 800), ['OWN-1', 'LENT-42']],
  ['has an empty login', () => answer({ Login: '' }), ['OWN-1']],
  ['fails', () => Promise.reject(new Error('down')), ['OWN-1']],
])('the cars of a client whose record %s', async (_, readClient, vins) => {
  clientInfo.mockImplementation(readClient);
  const controller = hold();
  await pass();
  expect(controller.current.general.cars.map(({ vin }) => vin)).toEqual(vins);
});

test('missing cars are registered once, for all who hold the list, and not before the list has come', async () => {
  let known: object[] = [];
  backendList.mockImplementation(() => answer({ data: known }, 2000));
  create.mockImplementation((car) => {
    known = [...known, tied(car)];
    return answer({});
  });
  const first = hold({ id: '2' });
  hold();
  await pass(3);
  expect(first.current.general.cars).toHaveLength(2);
  expect(create).not.toHaveBeenCalled();

  await pass(3);
  // Opens after the requests have ended, while the new list is still on its way.
  hold();
  await pass();
  expect(create.mock.calls.map(([car]) => car)).toEqual([
    { vin: 'OWN-1', lsId: 1, name: 'A&L', warrantyBeginDate: '2024-02-03T00:00:00.000Z' },
    { vin: 'LENT-42', lsId: 2, name: 'X12', lsDescr: 'X12' },
  ]);
  expect(first.current.currentClientCar?.mainInfo?.id).toBe('id-LENT-42');
});

test('a car without its VIN is neither listed nor registered', async () => {
  const strays = [null, undefined, '', 7].map((vin, carId) => ({ ...own, vin, carId }));
  jest
    .spyOn(ExternalCarsApi, 'externalCarsControllerFindManyFromLs')
    .mockImplementation(() => answer({ data: [...strays, null, own] }));
  const controller = hold();
  await pass();
  expect(controller.current.general.cars.map(({ vin }) => vin)).toEqual(['OWN-1']);
  expect(create).not.toHaveBeenCalled();
});

test('a refused registration does not go round in circles', async () => {
  backendList.mockImplementation(() => answer({ data: [tied(own)] }));
  create.mockRejectedValue(new Error('refused'));
  hold();
  await pass(20);
  expect(create).toHaveBeenCalledTimes(1);
  expect(backendList).toHaveBeenCalledTimes(2);
});

test("a searched car beyond the backend's list is looked up by its VIN", async () => {
  backendList.mockImplementation(() => answer({ data: [] }));
  create.mockImplementation(() => answer({}));
  jest.spyOn(UserCarsApi, 'userCarControllerFindByVin').mockImplementation((vin) => answer(tied({ vin })));
  const controller = hold({ id: 1, search: 'OWN-1' });
  await pass();
  expect(controller.current.currentClientCar?.mainInfo?.id).toBe('id-OWN-1');
});
