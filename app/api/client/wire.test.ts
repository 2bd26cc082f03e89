/*
 * Checks what API classes really send, from the arguments of a method to the request that reaches
 * the Axios adapter. The sample classes below declare operations for the different parameter
 * places, and `at` creates them with an HTTP client that records requests in `sent` instead of
 * using the network. A table of calls covers URLs and bodies. The tests after it cover forms,
 * rejected arguments, header priority, the access token, the other layers and the masking of
 * secrets.
 */
import { type InternalAxiosRequestConfig, create } from 'axios';

import { Configuration } from './Configuration';
import { copyOperations } from './copyOperations';
import { defineApi } from './defineApi';
import { defineCollectionApi, defineUnfilteredCollectionApi } from './defineCollectionApi';
import { type FormFile } from './formFields';
import { form, header, json, jsonText, op, query, secretPlaceholder } from './operation';
import { RequiredError } from './RequiredError';
import { maskSecretParameters } from './secretParameters';

/**
 * Both properties can be empty in different ways: `JSON.stringify` keeps `count: null` but drops
 * `note: undefined`, which gives {"count":null}.
 */
type Dto = { count?: number | null; note?: string };

/**
 * The tuples follow the call order and the lists follow the request order. In `findMany`,
 * `filterUserId` is the first argument because it is required, yet "filter[userId]" is the last
 * query parameter.
 */
class CarsApi extends defineApi('CarsApi', '/garage', {
  find: op<[id: string | number, partId: string]>('GET', '/v1/cars/{id}/parts/{partId}'),
  findMany: op<
    [filterUserId: string, pageTake?: number, filterTags?: string[], filterIsLike?: boolean, vins?: string[]]
  >('GET', '/v1/cars', [
    query('page[take]'),
    query('filter[tags][]'),
    query('filter[isLike]'),
    query('vins'),
    query('filter[userId]', 'required'),
  ]),
  update: op<[dto: Dto, id?: string | null]>('PATCH', '/v1/cart', [query('id'), json('dto', 'required')]),
  empty: op<[dto?: Dto]>('DELETE', '/v1/cart', [json('dto')], 'secured'),
  like: op<[id: string]>('POST', '/v1/cars/{id}/like'),
  comment: op<[fid?: number, comment?: string]>('POST', '/v1/comment', [query('fid'), jsonText('comment')]),
  actions: op<[brand?: string, tenantId?: number | null, dealerpointId?: number]>('GET', '/v1/actions', [
    query('brand'),
    header('tenantId'),
    query('dealerpointId'),
  ]),
  activate: op<[dateExpire: Date | string]>('POST', '/v1/activate', [query('dateExpire', 'required')]),
  password: op<[op?: string, np?: string]>('PUT', '/v1/password', [
    query('op', 'secret'),
    query('np', 'secret'),
  ]),
  cards: op<[id: string, pin: string]>('GET', '/v1/cars/{id}/cards/{pin}/check', [secretPlaceholder('pin')]),
  access: op<[file1: FormFile, isSmsEnabled: boolean, vIN: string, brand?: string, descr?: string]>(
    'POST',
    '/v1/access',
    [
      query('brand'),
      form('Descr'),
      form('File1', 'required'),
      form('IsSmsEnabled', 'required'),
      form('VIN', 'required'),
    ],
  ),
}) {}

/**
 * The path comes from the stem: "_" goes before each capital letter except the first, then all is
 * lower case, so the requests go to "vehicles_models".
 */
class ContentVehiclesModelsApi extends defineCollectionApi('VehiclesModels') {}
class ContentMediaApi extends defineUnfilteredCollectionApi('Media') {}

/**
 * A small table to copy from. Its names and paths both contain the version, so the copy has to
 * change both.
 */
const newer = {
  postV3Find: op<[id: string]>('GET', '/v3/posts/{id}'),
  postV3SetLike: op<[id: string]>('POST', '/v3/posts/{id}/like'),
};
/**
 * The copy offers `postV3Find` as `postV1Find` and requests "/v1/posts/{id}" instead of
 * "/v3/posts/{id}".
 */
class OldPostsApi extends defineApi(
  'OldPostsApi',
  '/community',
  copyOperations(newer, ['postV3', 'postV1'], ['/v3/', '/v1/'], ['SetLike']),
) {}

/**
 * Shared by the tests in this file. The adapter adds to it, and the index shows the order of the
 * calls.
 */
const sent: InternalAxiosRequestConfig[] = [];
const http = create({
  // Axios calls the adapter after its own request transforms, so `config.data` is the final body
  // and a string encoded twice would be noticed here.
  adapter: async (config) => {
    sent.push(config);
    return { config, data: null, status: 200, statusText: 'OK', headers: {} };
  },
});
beforeEach(() => {
  // Empties the same array that the adapter fills. Without this, `sent[0]` would be a request of
  // an earlier test.
  sent.length = 0;
});

/**
 * The base path passed here applies only while the configuration has none of its own.
 */
const at = <Api>(
  api: new (...args: [Configuration, string, typeof http]) => Api,
  configuration = new Configuration(),
) => new api(configuration, 'https://api.test', http);
const cars = at(CarsApi);
const models = at(ContentVehiclesModelsApi);
const JSON_TYPE = 'application/json';

/**
 * A row without a body expects that no data is sent. An empty string depends on the parameter:
 * `findMany('')` sends "filter[userId]=", while the aggregate call with '' omits "options.fields",
 * which is marked "skipEmpty".
 */
const cases: [
  title: string,
  call: () => Promise<unknown>,
  request: string,
  contentType?: string,
  body?: string,
][] = [
  ['path values as one segment', () => cars.find('a/b c', 'й'), 'GET /v1/cars/a%2Fb%20c/parts/%D0%B9'],
  [
    'no optional values, no query',
    () => models.contentListVehiclesModels(),
    'GET /v1/collections/vehicles_models',
  ],
  [
    'wire order apart from call order, lists with and without brackets, false and 0',
    () => cars.findMany('u 1', 0, ['a+b', 'c'], false, ['V']),
    'GET /v1/cars?page[take]=0&filter[tags][]=a%2Bb&filter[tags][]=c&filter[isLike]=false&vins=V&filter[userId]=u+1',
  ],
  [
    'an empty text is a value, an empty list is none',
    () => cars.findMany('', undefined, []),
    'GET /v1/cars?filter[userId]=',
  ],
  [
    'a required body before an optional query, null kept in JSON',
    () => cars.update({ count: null, note: undefined }, null),
    'PATCH /v1/cart',
    JSON_TYPE,
    '{"count":null}',
  ],
  ['DELETE with a body that is not given', () => cars.empty(), 'DELETE /v1/cart', JSON_TYPE, '{}'],
  ['a secret path value in its place', () => cars.cards('7', '4 711'), 'GET /v1/cars/7/cards/4%20711/check'],
  ['POST without a body', () => cars.like('7'), 'POST /v1/cars/7/like'],
  [
    'ready JSON text, quoted once',
    () => cars.comment(3, '"Да"'),
    'POST /v1/comment?fid=3',
    'application/*+json',
    '"Да"',
  ],
  ['text that is no JSON', () => cars.update('plain ' as Dto), 'PATCH /v1/cart', JSON_TYPE, 'plain '],
  [
    'a date in UTC',
    () => cars.activate(new Date(0)),
    'POST /v1/activate?dateExpire=1970-01-01T00%3A00%3A00.000Z',
  ],
  ['a date as text', () => cars.activate('2030-01-02'), 'POST /v1/activate?dateExpire=2030-01-02'],
  [
    'filters spread into dotted keys',
    () =>
      models.contentListVehiclesModels({ number: 1, size: 4 }, ['-price', 'id'], {
        model: { eq: ['A', 'B'] },
        price: { gt: 0, lt: undefined },
      }),
    'GET /v1/collections/vehicles_models?number=1&size=4&sort=-price&sort=id&model.eq=A&model.eq=B&price.gt=0',
  ],
  [
    'aggregate without fields',
    () => models.contentAggregateVehiclesModels('', { brand: { eq: '1,2' } }),
    'GET /v1/collections/vehicles_models/aggregate?brand.eq=1%2C2',
  ],
  [
    'aggregate of fields',
    () => at(ContentMediaApi).contentAggregateMedia('file,name'),
    'GET /v1/collections/media/aggregate?options.fields=file%2Cname',
  ],
  ['the same operation of another version', () => at(OldPostsApi).postV1Find('7'), 'GET /v1/posts/7'],
];

test.each(cases)('%s', async (...[, call, request, contentType, body]) => {
  await call();
  const [config] = sent;
  // Only the brackets are decoded, to keep the expected URLs readable. Other escapes such as %2F
  // and %20 stay, because they are part of what is tested.
  const url = config!.url!.replace('https://api.test', '').replace(/%5B/g, '[').replace(/%5D/g, ']');
  // Axios changes the method to lower case, so it is converted back for the comparison.
  expect(`${config!.method!.toUpperCase()} ${url}`).toBe(request);
  expect(config!.data).toBe(body);
  // Not checked without a body: Axios removes the content type then.
  if (body !== undefined) expect(config!.headers.getContentType()).toBe(contentType);
});

test('sends form fields and files next to the query, without setting a content type', async () => {
  const file = { uri: 'blob:front', name: 'front.png', type: 'image/png' };
  const bytes = new Blob();
  // Replaces a single `fetch` call, the one that reads the local file by its URI.
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce({ ok: true, blob: async () => bytes } as Response);
  const { CarsApiParamCreator } = CarsApi.layers;
  const parts: [string, unknown, string?][] = [];
  // It has no `getParts`, so `appendFormField` takes the path of the web: it fetches the file and
  // appends the blob with its name.
  class RecordingForm {
    append(...part: [string, unknown, string?]) {
      parts.push(part);
    }
  }
  const formDataCtor = RecordingForm as unknown as typeof FormData;
  // The param creator only builds the request, so the form can be checked before Axios handles it.
  // The three required form fields come first, then `brand`, which goes into the query.
  const request = await CarsApiParamCreator(new Configuration({ formDataCtor })).access(
    file,
    true,
    'X7',
    'ARVEL',
  );
  expect(request.url).toBe('/v1/access?brand=ARVEL');
  // No content type, because the platform must add it together with the boundary of the form.
  expect(request.options.headers).toEqual({});
  // The parts follow the parameter list, and `Descr` is absent because no value was given. The
  // boolean arrives as text.
  expect(parts).toEqual([
    ['File1', bytes, 'front.png'],
    ['IsSmsEnabled', 'true'],
    ['VIN', 'X7'],
  ]);
  expect(fetch).toHaveBeenCalledWith('blob:front');
});

test('does not upload an error page when a local file cannot be read', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<h1>Gone</h1>', { status: 404 }));
  const file = { uri: 'https://app.test/front.png', name: 'front.png', type: 'image/png' };
  await expect(cars.access(file, true, 'X7')).rejects.toThrow('404');
  // The error occurs while the form is being built, before the HTTP client is called.
  expect(sent).toEqual([]);
});

// Dots need their own check because encoding leaves them unchanged and `URL` resolves them:
// "/v1/cars/../parts/1" would become "/v1/parts/1". In the `access` row, false counts as a given
// value, so the error names `vIN`.
test.each<[title: string, call: () => Promise<unknown>, field: string]>([
  ['a missing body', () => cars.update(null as never), 'dto'],
  ['a missing required argument that is sent last', () => cars.findMany(undefined as never), 'filterUserId'],
  ['the first of two missing arguments', () => cars.find(undefined as never, null as never), 'id'],
  ['a missing form field in upper case', () => cars.access(new Blob(), false, undefined as never), 'vIN'],
  ['an empty path value', () => cars.find('1', ''), 'partId'],
  ['".." in the path', () => cars.find('..', '1'), 'id'],
  ['an object as id', () => cars.like({} as string), 'id'],
  ['"." in the path', () => cars.like('.'), 'id'],
])('rejects %s and sends nothing', async (_, call, field) => {
  // The promise is stored so that both expectations examine the same single call.
  const result = call();
  await expect(result).rejects.toBeInstanceOf(RequiredError);
  await expect(result).rejects.toMatchObject({ name: 'RequiredError', field });
  expect(sent).toEqual([]);
});

test('merges headers in any letter case: first parameters, then configuration, then options of the call', async () => {
  const api = at(
    CarsApi,
    new Configuration({ baseOptions: { headers: { TENANTID: 'base', 'X-A': 'base' } } }),
  );
  // `undefined` fills the place of `dealerpointId`. Otherwise the options would be taken for that
  // argument.
  await api.actions('B', 5, undefined, { headers: { 'x-a': 'call' } });
  await cars.actions(undefined, null);
  await cars.update({}, undefined, { headers: { 'content-type': 'application/vnd.a+json' } });
  // The argument 5 for `tenantId` loses to "TENANTID" from the configuration, and "X-A" from the
  // configuration loses to "x-a" from the call.
  expect(sent[0]!.headers.toJSON()).toMatchObject({ TENANTID: 'base', 'x-a': 'call' });
  // A null header argument is left out, not sent as text.
  expect(sent[1]!.headers.has('tenantId')).toBe(false);
  expect(sent[2]!.headers.getContentType()).toBe('application/vnd.a+json');
});

test('sends the access token only for secured operations', async () => {
  const api = at(
    CarsApi,
    new Configuration({ accessToken: async () => 'T', basePath: 'https://other.test' }),
  );
  await api.empty();
  await api.like('1');
  // Both calls use the same configuration with a token, but only `empty` is marked "secured".
  expect(sent.map(({ headers }) => headers.get('Authorization'))).toEqual(['Bearer T', undefined]);
  // The base path of the configuration wins over the one that `at` passes to the constructor.
  expect(sent[0]!.url).toBe('https://other.test/v1/cart');
});

test('sends the same request through factory and functional layer', async () => {
  // The factory receives its HTTP client at creation. The functional layer first resolves to a
  // function, which takes the client and then sends the request.
  const { CarsApiFactory, CarsApiFp } = CarsApi.layers;
  await CarsApiFactory(undefined, '/made', http).like('1');
  await (
    await CarsApiFp().like('1')
  )(http);
  // Without a base path, the functional layer uses "/garage" from the definition.
  expect(sent.map(({ url }) => url)).toEqual(['/made/v1/cars/1/like', '/garage/v1/cars/1/like']);
});

// Only the marked values disappear: `top`, the car id 7 and the query after "/check" stay
// readable. The escaped value "4%20711" is masked as a whole.
test.each([
  ['GET /v1/password?op=a%20b&np=c&top=1 failed', 'GET /v1/password?op=***&np=***&top=1 failed'],
  ['GET /v1/cars/7/cards/4%20711/check?a=1 failed', 'GET /v1/cars/7/cards/***/check?a=1 failed'],
])('masks secret values in "%s"', (text, masked) => {
  expect(maskSecretParameters(text)).toBe(masked);
});
