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
const linked = ({ vin }: { vin: string }) => ({ id: `id-${vin}`, vin, name: vin, lsCarTypeId: 301 });

const respond = (data: unknown, delay = 10) => wait(delay).then(() => ({ data }) as never);
const clientInfo = jest.spyOn(GarageApi, 'v1ClientInfoGet');
const backendList = jest.spyOn(UserCarsApi, 'userCarControllerFindMany');
const create = jest.spyOn(UserCarsApi, 'userCarControllerCreate');

let client: QueryClient;
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const renderController = (options?: CarsControllerOptions) =>
  renderHook(() => useCarsController({ includeTelematicsCars: false, ...options }), { wrapper }).result;
// In several steps, because effects only run at the end of each `act`.
const advance = async (steps = 10) => {
  for (let step = 0; step < steps; step++) await act(() => jest.advanceTimersByTimeAsync(500));
};

beforeEach(() => {
  jest.useFakeTimers();
  client = new QueryClient({ defaultOptions: queryConfig });
  clientInfo.mockReset().mockImplementation(() => respond({ Login: '42' }, 800));
  backendList.mockReset().mockImplementation(() => respond({ data: [linked(own), linked(byLogin)] }));
  create.mockReset();
  jest
    .spyOn(ExternalCarsApi, 'externalCarsControllerFindManyFromLs')
    .mockImplementation(() => respond({ data: [own, byLogin, foreign] }));
  jest.spyOn(aLogger, 'error').mockImplementation();
});
afterEach(() => client.clear());

test.each([
  ['is slow', () => respond({ Login: '42' }, 800), ['OWN-1', 'LENT-42']],
  ['has an empty login', () => respond({ Login: '' }), ['OWN-1']],
  ['cannot be loaded', () => Promise.reject(new Error('down')), ['OWN-1']],
])('lists the right cars if the client record %s', async (_, readClient, vins) => {
  clientInfo.mockImplementation(readClient);
  const controller = renderController();
  await advance();
  expect(controller.current.general.cars.map(({ vin }) => vin)).toEqual(vins);
});

test('registers missing cars once for all screens, and only after the backend list has loaded', async () => {
  let known: object[] = [];
  backendList.mockImplementation(() => respond({ data: known }, 2000));
  create.mockImplementation((car) => {
    known = [...known, linked(car)];
    return respond({});
  });
  const first = renderController({ id: '2' });
  renderController();
  await advance(3);
  expect(first.current.general.cars).toHaveLength(2);
  expect(create).not.toHaveBeenCalled();

  await advance(3);
  // This screen opens after the registrations, while the new list is loading.
  renderController();
  await advance();
  expect(create.mock.calls.map(([car]) => car)).toEqual([
    { vin: 'OWN-1', lsId: 1, name: 'A&L', warrantyBeginDate: '2024-02-03T00:00:00.000Z' },
    { vin: 'LENT-42', lsId: 2, name: 'X12', lsDescr: 'X12' },
  ]);
  expect(first.current.currentClientCar?.mainInfo?.id).toBe('id-LENT-42');
});

test('neither lists nor registers cars without a VIN', async () => {
  const carsWithoutVin = [null, undefined, '', 7].map((vin, carId) => ({ ...own, vin, carId }));
  jest
    .spyOn(ExternalCarsApi, 'externalCarsControllerFindManyFromLs')
    .mockImplementation(() => respond({ data: [...carsWithoutVin, null, own] }));
  const controller = renderController();
  await advance();
  expect(controller.current.general.cars.map(({ vin }) => vin)).toEqual(['OWN-1']);
  expect(create).not.toHaveBeenCalled();
});

test('does not repeat a rejected registration', async () => {
  backendList.mockImplementation(() => respond({ data: [linked(own)] }));
  create.mockRejectedValue(new Error('refused'));
  renderController();
  await advance(20);
  expect(create).toHaveBeenCalledTimes(1);
  expect(backendList).toHaveBeenCalledTimes(2);
});

test("loads a found car by VIN if it is missing in the backend's list", async () => {
  backendList.mockImplementation(() => respond({ data: [] }));
  create.mockImplementation(() => respond({}));
  jest.spyOn(UserCarsApi, 'userCarControllerFindByVin').mockImplementation((vin) => respond(linked({ vin })));
  const controller = renderController({ id: 1, search: 'OWN-1' });
  await advance();
  expect(controller.current.currentClientCar?.mainInfo?.id).toBe('id-OWN-1');
});
