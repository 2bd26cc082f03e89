import { onlineManager, QueryClient, QueryObserver } from '@tanstack/react-query';

import { prefetchFirstQueries } from './prefetch';

const mockFetch = jest.fn<Promise<string>, [name: string]>();
function mockQuery(name: string) {
  return { queryKey: [name], queryFn: () => mockFetch(name) };
}

jest.mock('@/services/appConfig/techWorks', () => ({
  techWorksQueryKeys: ['works'],
  fetchTechWorks: () => mockFetch('works'),
}));
jest.mock('@/features/news/queries', () => ({ getPublicationQueryOptions: () => mockQuery('news') }));
jest.mock('@/features/community/profileQueries', () => ({ myCommunityProfileQuery: mockQuery('profile') }));
jest.mock('@/services/appConfig/queries', () => ({ appConfigQuery: mockQuery('config') }));

let client: QueryClient;
let onStep: jest.Mock;

/** Whether the start-up still waits for the responses after this event. */
async function isWaitingAfter(event: () => unknown): Promise<boolean> {
  let isWaiting = true;
  void prefetchFirstQueries(client, onStep).then(() => {
    isWaiting = false;
  });
  await jest.advanceTimersByTimeAsync(0);
  expect(isWaiting).toBe(true);
  await event();
  await jest.advanceTimersByTimeAsync(0);
  return isWaiting;
}

beforeEach(() => {
  jest.useFakeTimers();
  client = new QueryClient();
  onStep = jest.fn();
  onlineManager.setOnline(true);
});

it('waits ten seconds at most for a slow backend', async () => {
  mockFetch.mockReturnValue(new Promise(() => undefined));
  expect(await isWaitingAfter(() => jest.advanceTimersByTimeAsync(9_900))).toBe(true);
  expect(await isWaitingAfter(() => jest.advanceTimersByTimeAsync(10_000))).toBe(false);
});

it('stops waiting when the device goes offline', async () => {
  mockFetch.mockReturnValue(new Promise(() => undefined));
  expect(await isWaitingAfter(() => onlineManager.setOnline(false))).toBe(false);
  expect(onStep).not.toHaveBeenCalled();
});

it('removes errors, so that the screens fetch again', async () => {
  mockFetch.mockImplementation(async (name) => {
    if (name === 'news') throw new Error('Out of order');
    return name;
  });
  await prefetchFirstQueries(client, onStep);
  expect(onStep).toHaveBeenCalledTimes(4);
  expect(client.getQueryState(['works'])?.data).toBe('works');
  expect(client.getQueryState(['news'])).toMatchObject({ status: 'pending', error: null });
});

it('updates existing observers of a failed query when it is fetched later', async () => {
  mockFetch.mockImplementation(async (name) => name).mockRejectedValueOnce(new Error('Out of order'));
  const prefetch = prefetchFirstQueries(client, onStep);
  const reader = new QueryObserver(client, mockQuery('works'));
  const stopReading = reader.subscribe(() => undefined);
  await prefetch;
  await client.fetchQuery(mockQuery('works'));
  expect(reader.getCurrentResult().data).toBe('works');
  stopReading();
});
