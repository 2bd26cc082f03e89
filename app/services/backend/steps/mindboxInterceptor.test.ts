const mockGetDeviceId = jest.fn<Promise<string>, []>();
jest.mock('@/platform/marketing', () => ({
  getMarketingDeviceId: () => mockGetDeviceId(),
  startMarketing: () => Promise.reject(new Error('out of order')),
}));

// Both modules store state, so they are loaded again.
async function restart() {
  jest.resetModules();
  const { createHttpInstance } = await import('../createHttpInstance');
  const { mindboxInterceptor } = await import('./mindboxInterceptor');
  const { initializeMindbox } = await import('@/services/marketing/mindbox');
  const instance = createHttpInstance([mindboxInterceptor]);
  instance.defaults.adapter = async (config) => ({
    status: 200,
    data: config.headers.get('x-deviceUUID') ?? 'none',
    statusText: '',
    headers: {},
    config,
  });
  const send = async () => (await instance.get<string>('/')).data;
  return { initializeMindbox, send };
}

beforeEach(() => {
  jest.useFakeTimers();
  mockGetDeviceId.mockReset().mockResolvedValue('device-1');
});
afterEach(() => jest.useRealTimers());

test('waits for the start, even if it fails, and reads the device id once for all requests', async () => {
  const { initializeMindbox, send } = await restart();
  const responses = Promise.all([send(), send()]);
  await jest.advanceTimersByTimeAsync(1000);
  expect(mockGetDeviceId).not.toHaveBeenCalled();
  await initializeMindbox();
  expect(await responses).toEqual(['device-1', 'device-1']);
  expect(mockGetDeviceId).toHaveBeenCalledTimes(1);
});

test('waits only once for 5 s, and then sends requests without the id until it is available', async () => {
  const { initializeMindbox, send } = await restart();
  const early = send();
  await jest.advanceTimersByTimeAsync(5000);
  expect(await early).toBe('none');
  expect(await send()).toBe('none');
  await initializeMindbox();
  await jest.advanceTimersByTimeAsync(0);
  expect(await send()).toBe('device-1');
});
