/*
 * Starts one sandbox server for the whole suite and requests its third-party routes through the
 * URLs in its own settings, so a wrong setting fails here as well as a wrong response. Port 0 lets
 * the system choose a free port, which is why no address is written out in the tests.
 */
import { create } from 'axios';

import { type RunningSandbox, startSandbox } from '../server';
import { START_TIMEOUT_MS } from '../testing';

const http = create();
let sandbox: RunningSandbox;

beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
}, START_TIMEOUT_MS);
afterAll(() => sandbox.close());

it('responds for third-party services at the URLs of the build settings', async () => {
  const {
    REACT_YMAP_GEOSEARCH_URL,
    REACT_DADATA_API_URL,
    REACT_STOCK_STATIC_URL,
    REACT_DOCUMENT_VIEWER_URL,
  } = sandbox.settings;
  const around = (text: string, bbox: string) =>
    http.get(`${REACT_YMAP_GEOSEARCH_URL}/v1/`, { params: { text, bbox, results: 50 } });
  expect((await around('Заправки', '37.3,55.5~37.9,56')).data.features).toHaveLength(3);
  // A box without matches has to give an empty list, not an error.
  expect((await around('Заправки', '10,10~11,11')).data.features).toEqual([]);

  const headers = { authorization: `Token ${sandbox.settings.REACT_DADATA_TOKEN}` };
  const address = await http.post(REACT_DADATA_API_URL!, { query: 'Казань Малиновая 7' }, { headers });
  expect(address.data.suggestions[0].data).toMatchObject({
    city: 'Казань',
    street: 'Малиновая улица',
    house: '7',
  });

  const dealerships = await http.get(`${REACT_STOCK_STATIC_URL}/assets/data/dealerships_lunaro.json`);
  expect(dealerships.data[0].address.city.name).toBe('Москва');

  const viewer = `${REACT_DOCUMENT_VIEWER_URL}/gview?embedded=true&url=`;
  expect((await http.get(`${viewer}http://a.example/b.pdf`)).data).toContain('src="http://a.example/b.pdf"');
  // A scheme other than http or https is refused. Axios rejects on that status and puts its number
  // into the message.
  await expect(http.get(`${viewer}javascript:alert(1)`)).rejects.toThrow('400');
});
