/** @jest-environment node */
import axios, { type AxiosResponse } from 'axios';

import { SESSION_TOKEN_HEADER_KEY } from '@/services/constants/protocol';
import type { JournalEntry } from '@sandbox/control/Journal';
import { users } from '@sandbox/data/users';
import { type RunningSandbox, startSandbox } from '@sandbox/server';
import { START_TIMEOUT_MS } from '@sandbox/testing';

// The registry reads the build settings when it loads, so import it after the sandbox has started.
let mockSettings: Record<string, string> = {};
jest.mock('@/platform/buildConfig', () => ({ readBuildSetting: (name: string) => mockSettings[name] ?? '' }));
jest.mock('@/navigation/navigationRef', () => ({ getCurrentRoute: () => undefined }));

const loadRegistry = async () => ({
  ...(await import('./bonuses')),
  ...(await import('./community')),
  ...(await import('./content')),
  ...(await import('./forms')),
  ...(await import('./garage')),
  ...(await import('./notifications')),
  ...(await import('./payments')),
  ...(await import('./sales')),
  ...(await import('./shop')),
  ...(await import('./stock')),
  ...(await import('./telematics')),
  ...(await import('./users')),
});
type Registry = Awaited<ReturnType<typeof loadRegistry>>;

/** Signs in with the same functions as the app's screens. */
async function signIn({ phone, password }: { phone: string; password: string }) {
  const { IDPClientApi } = await import('@/services/auth/identity/IDPClientApi');
  const { loginChallengeQueryOptions, loginFlowQueryOptions } =
    await import('@/services/auth/signIn/loginQueries');
  const { getAuthorizationCode } = await import('@/services/auth/tokens/finalUrl');
  const { getAccessTokenAndSave } = await import('@/services/auth/tokens/tokenExchange');
  const loginChallengeId = await loginChallengeQueryOptions.queryFn();
  const { id: flowId } = await loginFlowQueryOptions.queryFn();
  const { data } = await IDPClientApi.completePhoneLoginFlow({ phone, password, loginChallengeId, flowId });
  if (!('url' in data)) throw new Error('The phone is not verified');
  const response = await axios.get(data.url, { headers: { [SESSION_TOKEN_HEADER_KEY]: data.sessionToken } });
  await getAccessTokenAndSave(getAuthorizationCode(response));
}

let sandbox: RunningSandbox;
let registry: Registry;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  mockSettings = sandbox.settings;
  await (await import('@/services/marketing/mindbox')).initializeMindbox();
  await signIn(users[0]!);
  registry = await loadRegistry();
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());

/** Services with a public instance, tested below. */
const publicServices = ['content', 'stock'];

test.each<[service: string, send: (api: Registry) => Promise<AxiosResponse>, expected: unknown]>([
  [
    'content',
    (api) => api.ConfigApi.configControllerFind(),
    { shopCategoryBrandIds: { ARVEL: { driver: expect.anything() } } },
  ],
  [
    'users',
    (api) => api.ProfileApi.profileControllerFind(),
    { firstName: 'Вера', photo: { image: { fullUrlOriginal: expect.stringContaining('/images/') } } },
  ],
  [
    'notifications',
    (api) => api.NotificationsApi.notificationControllerFindMany(1, 0, false),
    { data: [{ isRead: false }], meta: { take: 1 } },
  ],
  [
    'forms',
    (api) => api.SurveysApi.customSurveyControllerGetOpen(),
    ['survey-garage', '2041'].map((id) => ({ id, name: expect.any(String), triggerType: 'date' })),
  ],
  [
    'bonuses',
    (api) => api.BonusesApi.bonusControllerFindMany(10, 0),
    { data: expect.arrayContaining([expect.objectContaining({ amount: expect.any(Number) })]) },
  ],
  ['garage', (api) => api.GarageApi.v1ClientInfoGet(), { ClientId: 51001, PersonalDealerPointId: 4201 }],
  [
    'telematics',
    (api) => api.ZeltoTelematicsVehicleApi.zeltoVehicleControllerGetVehicles(),
    { code: '000000', body: [{ fullName: 'ARVEL X12', authorizeType: 0 }] },
  ],
  [
    'community',
    (api) => api.CommunityProfileV3Api.communityProfileV3ControllerFind(),
    { mainProfile: { username: 'vera.roads' }, agreeWithPolicy: true },
  ],
  [
    'stock',
    (api) =>
      api.VehiclesApi.contentListVehiclesVehicles({ number: 2, size: 4 }, ['-price'], {
        model: { eq: 'stock-model-12' },
        price: { gt: 0 },
      }),
    { total: 7, items: [{ id: 'vehicle-12-5' }, { id: 'vehicle-12-3' }, { id: 'vehicle-12-1' }] },
  ],
  [
    'shop',
    (api) => api.ShopApi.shopControllerGetTreeCategories(),
    expect.arrayContaining([expect.objectContaining({ children: expect.any(Array) })]),
  ],
  [
    'sales',
    (api) => api.SalesApi.v1GetInfoGetCarModelListForTestdriveGet('lunaro'),
    [{ CarModelName: 'Y23' }, { CarModelName: 'Y25' }],
  ],
  ['payments', (api) => api.BookingApi.healthcheckPayServiceHealthcheckGet(), { status: 'ok' }],
])('gets a response of the service "%s" for a signed-in user', async (service, send, expected) => {
  const { data } = await send(registry);
  expect({ data }).toMatchObject({ data: expected });

  const requests = await axios.get<JournalEntry[]>(`${sandbox.url}/sandbox/requests?path=/${service}/`);
  const bearer = publicServices.includes(service) ? null : expect.any(String);
  expect(requests.data[0]).toMatchObject({ status: 200, bearer });
});
