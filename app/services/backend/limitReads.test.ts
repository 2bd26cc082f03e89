import { AxiosError, type AxiosResponse, CanceledError, create } from 'axios';

import { API_URL } from '@/services/config/environment';

import { limitReads } from './limitReads';

const timeout = () => new AxiosError('timeout of 60000ms exceeded', AxiosError.ECONNABORTED);

function openClient() {
  const sent: Record<string, { respond: () => void; fail: (failure: Error) => void }> = {};
  const http = create({
    adapter: limitReads(
      (config) =>
        new Promise((resolve, fail) => {
          const respond = () => resolve({ data: '', status: 200, headers: {}, config } as AxiosResponse);
          sent[config.url!.slice(API_URL.length)] = { respond, fail };
        }),
    ),
  });
  const outcomes: Record<string, string> = {};
  const send = async (paths: string[], method = 'get') => {
    for (const path of paths)
      http.request({ url: API_URL + path, method }).then(
        () => (outcomes[path] = 'response'),
        (failure: Error) => (outcomes[path] = failure.message),
      );
    await settle();
  };
  return { sent, outcomes, send };
}
const settle = () => new Promise(setImmediate);

test.each([
  ['a response', (read: { respond: () => void }) => read.respond()],
  ['a cancelled read', (read: { fail: (failure: Error) => void }) => read.fail(new CanceledError())],
])(
  'a fourth GET request to a service waits for %s; other methods and services do not wait',
  async (_, end) => {
    const { sent, send } = openClient();
    await send(['/users/1', '/users/2', '/users/3', '/users/4', '/users/5', '/telematics/1']);
    await send(['/users/write'], 'post');
    const first = ['/users/1', '/users/2', '/users/3', '/telematics/1', '/users/write'];
    expect(Object.keys(sent)).toEqual(first);

    end(sent['/users/2']!);
    await settle();
    expect(Object.keys(sent)).toEqual([...first, '/users/4']);
    Object.values(sent).forEach(({ respond }) => respond());
    await settle();
    sent['/users/5']!.respond();
    await settle();
  },
);

test('the reads of one telematics system do not wait for those of the other', async () => {
  const { sent, send } = openClient();
  const zavoz = ['/telematics/v1/events', '/telematics/v1/setting', '/telematics/v1/scoring/statistics'];
  await send([...zavoz, '/telematics/v1/history/trips', '/telematics/v1/zelto/vehicle']);
  expect(Object.keys(sent)).toEqual([...zavoz, '/telematics/v1/zelto/vehicle']);
  Object.values(sent).forEach(({ respond }) => respond());
  await settle();
  sent['/telematics/v1/history/trips']!.respond();
});

test('the reads that wait fail with one that times out, and later ones are sent again', async () => {
  const { sent, outcomes, send } = openClient();
  await send(['/users/1', '/users/2', '/users/3', '/users/4', '/users/5']);
  sent['/users/1']!.fail(timeout());
  await settle();
  const { message } = timeout();
  expect(outcomes).toEqual({ '/users/1': message, '/users/4': message, '/users/5': message });

  await send(['/users/6', '/users/7']);
  expect(Object.keys(sent)).toEqual(['/users/1', '/users/2', '/users/3', '/users/6']);
  sent['/users/2']!.respond();
  await settle();
  expect(sent).toHaveProperty(['/users/7']);
});
