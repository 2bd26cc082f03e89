/*
 * Runs the real query options through a `QueryClient` with only the API call mocked, to pin down
 * which response bodies count as a list, possibly an empty one, and which make the query fail.
 */
import { QueryClient } from '@tanstack/react-query';

import { MalformedResponseError } from '@/services/query/responses';

import { getPublicationQueryOptions, newsFilter } from './queries';

/**
 * Jest moves `jest.mock` above this line, so the factory wraps the mock in a function that reads
 * it only when called.
 */
const mockFindMany = jest.fn();
jest.mock('@/services/backend/registry/content', () => ({
  PublicationsApi: { publicationControllerFindMany: () => mockFindMany() },
}));

/**
 * A new client for each case keeps cached results apart. With an infinite `gcTime`, no clean-up
 * timer outlives the test.
 */
function readNews(body: unknown) {
  mockFindMany.mockResolvedValue({ data: body });
  return new QueryClient().fetchQuery({ ...getPublicationQueryOptions(newsFilter), gcTime: Infinity });
}

it.each([
  { body: { data: [{ id: 'a' }] }, news: [{ id: 'a' }] },
  { body: {}, news: [] },
  { body: { data: null }, news: [] },
])('parses $body as $news', ({ body, news }) => expect(readNews(body)).resolves.toEqual(news));

it.each([{ body: { data: 'none' } }, { body: null }])('rejects $body', ({ body }) =>
  expect(readNews(body)).rejects.toThrow(MalformedResponseError),
);
