/*
 * Calls the sandbox's REST services over HTTP through the app's own API classes and compares what
 * different services say about the same records. One sandbox serves the whole run, and three axios
 * clients stand for a guest and two signed-in users. `as` binds an API class to one of these
 * clients, and `control` changes the state of the sandbox from outside. The state is reset before
 * each test, while the authorization headers are fetched just once, so the tests rely on tokens
 * that survive a reset.
 */
import { type AxiosInstance, create } from 'axios';

import { Configuration } from '@/api/client/Configuration';
import type { ApiDefinition } from '@/api/client/defineApi';
import { CarImagesApi } from '@/api/content/CarImagesApi';
import { ConfigApi } from '@/api/content/ConfigApi';
import { StoriesApi } from '@/api/content/StoriesApi';
import { TechWorksApi } from '@/api/content/TechWorksApi';
import { VersionsApi } from '@/api/content/VersionsApi';
import { DefaultApi as GarageApi } from '@/api/garage/DefaultApi';
import { NotificationsApi } from '@/api/notifications/NotificationsApi';
import { PushNotificationsApi } from '@/api/notifications/PushNotificationsApi';
import { ShopApi } from '@/api/shop/ShopApi';
import { ContentVehiclesVehiclesApi } from '@/api/stock/vehicleCollections';
import { SecurityObjectsApi } from '@/api/telematics/SecurityObjectsApi';
import { ContestsApi } from '@/api/users/ContestsApi';
import { ExternalCarsApi } from '@/api/users/ExternalCarsApi';
import { ExternalDealersApi } from '@/api/users/ExternalDealersApi';
import { PersonalDataPolicyApi } from '@/api/users/PersonalDataPolicyApi';
import { UserCarsApi } from '@/api/users/UserCarsApi';
import type { AppConfig } from '@/services/constants/appConfig';

import { users } from '../data/users';
import { type RunningSandbox, startSandbox } from '../server';
import { signInAs, START_TIMEOUT_MS } from '../testing';

/**
 * The static and constructor side that `as` needs from an API class. `Api` is inferred from the
 * class passed in, so the caller gets its typed methods without a cast.
 */
interface ApiClass<Api> {
  new (configuration: Configuration, basePath: string, http: AxiosInstance): Api;
  definition: ApiDefinition;
}

let sandbox: RunningSandbox;
/**
 * Separate instances keep the default headers apart. `beforeAll` adds credentials to `owner` and
 * `friend`, and `guest` must stay without them, or the 401 tests lose their meaning.
 */
const guest = create();
const owner = create();
const friend = create();

/**
 * Call it inside a test or hook, not while the tests are being declared: `sandbox.url` exists only
 * after `beforeAll` has run.
 */
const as = <Api>(http: AxiosInstance, Class: ApiClass<Api>) =>
  new Class(new Configuration(), sandbox.url + Class.definition.basePath, http);

/**
 * Returns the axios promise, so a refused control call rejects and fails the test or hook that
 * waits for it.
 */
const control = (path: string, body: object = {}) => guest.post(`${sandbox.url}/sandbox/${path}`, body);

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  // Changes the client's defaults in place, so later requests of this client carry the header
  // without further work.
  Object.assign(owner.defaults.headers.common, await signInAs(sandbox, users[0]!));
  Object.assign(friend.defaults.headers.common, await signInAs(sandbox, users[1]!));
}, START_TIMEOUT_MS);
// The returned promise makes the runner wait for the reset. Without it, a contest application or a
// closed section from one test could show up in the next.
beforeEach(() => control('reset'));
afterAll(() => sandbox.close());

/**
 * Counted back from the moment of the call: `recentDays(7)` lies 604,800,000 ms before now.
 */
const recentDays = (days: number) => new Date(Date.now() - days * 24 * 3600 * 1000);

describe('a signed-in owner', () => {
  it('gets the same cars and dealers from every service', async () => {
    // Two of three cars are requested, so `count` gives the total rather than the page size, and
    // `isLast` must be false.
    const { data: dealerCars } = await as(owner, ExternalCarsApi).externalCarsControllerFindManyFromLs(2, 0);
    expect(dealerCars).toMatchObject({ meta: { take: 2, count: 3, isLast: false } });

    const vins = (await as(owner, UserCarsApi).userCarControllerFindMany(100, 0)).data.data.map(
      ({ vin }) => vin,
    );
    // `toEqual` also compares the order, so both services must list the cars in the same sequence.
    // This works only while all the cars fit into the page of 100.
    expect(vins).toEqual((await as(owner, GarageApi).v1CarsGet()).data.map(({ VinNumber }) => VinNumber));
    // Containment is enough here, because `dealerCars` holds just the first two cars.
    expect(vins).toEqual(expect.arrayContaining(dealerCars.data.map(({ vin }) => vin)));
    const units = (await as(owner, SecurityObjectsApi).securityObjectControllerFindMany(100, 0)).data.data;
    expect(vins).toContain(units![0]!.vin);

    const points = (await as(owner, GarageApi).v1DealerGetListGet('lunaro', 1)).data;
    const external = await as(owner, ExternalDealersApi).externalDealerControllerFindAllExternalDealers(
      undefined,
      undefined,
      302,
    );
    // One service sends the point code as a string and the other as a number, hence the
    // conversion. The order must match too.
    expect(external.data.map(({ code }) => Number(code))).toEqual(points.map((point) => point.DealerPointId));
  });

  it('finds all records that the app configuration refers to', async () => {
    const config = (await as(owner, ConfigApi).configControllerFind()).data as AppConfig;
    const categories = (await as(owner, ShopApi).shopControllerGetTreeCategories()).data.map(({ id }) => id);
    // Flattens a map of maps into one list: `{ a: { x: 1, y: 2 }, b: { x: 3 } }` becomes `[1, 2,
    // 3]`. The shop sends its ids as strings, so the next line converts them before comparing.
    const roots = Object.values(config.shopCategoryBrandIds!).flatMap((ids) => Object.values(ids!));
    expect(categories).toEqual(roots.map(String));
    const services = (await as(owner, GarageApi).v1ServiceRecordCategoryListGet()).data;
    expect(services.map(({ CategoryId }) => CategoryId)).toContain(config.certificateServiceCategory);
  });

  it('has a visit to rate and has recently won a contest', async () => {
    const visits = (await as(owner, GarageApi).v1ServiceHistoryGet()).data;
    // One visit must meet both conditions; two visits that each meet one of them would not count.
    expect(visits.filter(({ CsiStatusId, TypeId }) => CsiStatusId === 1 && TypeId === 1)).toHaveLength(1);
    // The window moves with the clock, so a victory with a fixed date would drop out of it after a
    // week.
    const victories = await as(owner, ContestsApi).contestControllerFindManyVictories(
      10,
      0,
      recentDays(7),
      'desc',
    );
    expect(victories.data.data).toMatchObject([{ prize: { name: 'Набор для пикника' } }]);
  });

  it('can apply for a contest only once', async () => {
    const data = {
      lastName: 'Дорожная',
      phoneNumber: '79000000001',
      linkToPost: 'https://example.com/post',
      dealerPointId: '4201',
      dealerId: '1',
      carModel: { name: 'X16', id: '1' },
    };
    // A function rather than a stored promise, so that each call sends a request of its own. The
    // first must succeed for the 409 of the second to prove anything.
    const apply = () =>
      as(owner, ContestsApi).contestControllerSaveContestApplication('contest-route', { data });
    await apply();
    await expect(apply()).rejects.toMatchObject({
      response: { status: 409, data: { message: expect.any(String) } },
    });
  });

  it('can mark single notifications as read', async () => {
    const api = as(owner, NotificationsApi);
    const { data: page } = await api.notificationControllerFindMany(20, 0, false, ['contests']);
    const { data: before } = await api.notificationControllerCount(false);
    // Marks the whole page as read, yet the count may fall by only one. The start data must
    // therefore hold exactly one matching notification in `contests`.
    await api.notificationControllerRead({ notificationIds: page.data.map(({ id }) => id) });
    expect((await api.notificationControllerCount(false)).data).toBe(before - 1);
  });

  it('gets errors of the dealer system with status 200', async () => {
    // Axios does not reject here, since the status is 200. The failure shows only in `ErrorInfo`,
    // so code that merely catches rejections would miss it.
    const { status, data } = await as(owner, GarageApi).v1DealerChangeDealerPut(1);
    expect(status).toBe(200);
    expect(data.ErrorInfo).toEqual(expect.any(String));
  });
});

it('lets the second user accept the open policy', async () => {
  const api = as(friend, PersonalDataPolicyApi);
  // Asks the server again on every call, because the test compares the open policies before
  // saving, after a failed save and after a successful one.
  const findOpen = async () =>
    (await api.dataPolicyControllerFindMany(['privacy', 'community', 'bonuses', 'mobile'])).data.filter(
      ({ dateReading }) => !dateReading,
    );
  const open = await findOpen();
  expect(open).toMatchObject([{ type: 'bonuses' }]);

  // `times: 1` lets the first save use up the fault, so the identical call further down reaches
  // the service.
  await control('faults', { path: '/users/v1/data-policy/*', method: 'POST', times: 1, status: 500 });
  await expect(api.dataPolicyControllerSaveHistory(open[0]!.policyId)).rejects.toThrow('500');
  // The failed save must leave nothing behind: the policy is still open and can be accepted again.
  expect(await findOpen()).toHaveLength(1);
  await api.dataPolicyControllerSaveHistory(open[0]!.policyId);
  expect(await findOpen()).toEqual([]);
});

describe('a guest', () => {
  it('can read public data and register a device', async () => {
    const [story] = (await as(guest, StoriesApi).storyControllerFindMany()).data;
    expect((await as(guest, StoriesApi).storyControllerFind(story!.id)).data.pages.length).toBeGreaterThan(0);
    expect((await as(guest, ContestsApi).contestControllerFindMany(10, 0)).data.data).toHaveLength(6);
    // Without a user this list is empty rather than refused, unlike the calls in the next test.
    expect((await as(guest, ContestsApi).contestControllerFindManyVictories(10, 0)).data.data).toEqual([]);
    expect(
      (await as(guest, VersionsApi).versionControllerFindMany(1, 0, '1202', '12')).data.data,
    ).toHaveLength(1);
    await as(guest, PushNotificationsApi).pushNotificationControllerAddToken({ pushToken: 'device' });

    const images = await as(guest, CarImagesApi).carImageControllerFindMany(
      10,
      0,
      [12],
      [0, 1202],
      [1],
      ['default'],
    );
    const { status, headers } = await guest.get(images.data.data[0]!.image!.fullUrlPresets!.x3!);
    expect([status, headers['content-type']]).toEqual([200, 'image/svg+xml']);
  });

  it('gets no data of users', async () => {
    // Reading stories is public, so this succeeds and supplies a real id. The later 401 is then
    // due to the missing sign-in and not to an unknown story.
    const [story] = (await as(guest, StoriesApi).storyControllerFindMany()).data;
    await expect(as(guest, NotificationsApi).notificationControllerCount()).rejects.toThrow('401');
    await expect(as(guest, ExternalCarsApi).externalCarsControllerFindManyFromLs()).rejects.toThrow('401');
    await expect(
      as(guest, StoriesApi).storyControllerSaveHistory(story!.id, { readStatus: {} }),
    ).rejects.toThrow('401');
    // The garage service answers a guest with an empty list instead of a 401.
    expect((await as(guest, GarageApi).v1CarsGet()).data).toEqual([]);
  });

  it('finds the records that cars in stock refer to', async () => {
    const api = as(guest, ContentVehiclesVehiclesApi);
    const filter = { model: { eq: 'stock-model-12' } };
    const { data: values } = await api.contentAggregateVehiclesVehicles('exterior,tags', filter);
    // `flat` merges one level of nesting, so `[[a, b], [c]]` asks for three references. Getting as
    // many items back shows that none of them was left unresolved.
    for (const references of [values.exterior!, values.tags!]) {
      const { items } = (await api.contentReferencesVehiclesVehicles({ data: references.flat() })).data;
      expect(items).toHaveLength(references.flat().length);
      expect(items[0]).toMatchObject({ data: { name: expect.any(String) } });
    }
  });

  it('sees the sections that the control route has closed', async () => {
    await control('tech-works', { entities: ['shop'], title: 'Магазин закрыт' });
    const { data } = await as(guest, TechWorksApi).techWorkControllerFindMany();
    // An array in `toMatchObject` must also match in length, so no other section may be closed
    // after the reset.
    expect(data.data).toMatchObject([{ entities: ['shop'], title: 'Магазин закрыт' }]);
  });
});
