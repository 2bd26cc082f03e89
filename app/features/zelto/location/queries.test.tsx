/*
 * Checks with fake timers how the location query retries, polls and restarts after a failed first
 * read, with the car call mocked.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { useZeltoTelematicsLocationQuery } from './queries';
import { callCar } from '../connection/callCar';
import { DroppedCallError } from '../connection/failures';

jest.mock('../connection/callCar');
jest.mock('../connection/useZeltoTelematicsInfo', () => ({
  useZeltoTelematicsInfo: () => ({ activeVIN: 'A' }),
}));

const read = jest.mocked(callCar);
const advance = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// An ordinary error is retried after 5 ms, then polls follow about 5 and 10 seconds later: 4
// reads. A dropped call stops both, which leaves 1.
it.each([
  { failure: new Error('No signal'), reads: 4 },
  { failure: new DroppedCallError(), reads: 1 },
])(
  'after $failure.name reads $reads times in 12 seconds, and polls again after a refetch',
  async ({ failure, reads }) => {
    read.mockReset().mockResolvedValue({}).mockRejectedValueOnce(failure);
    const client = new QueryClient();
    const { result } = renderHook(() => useZeltoTelematicsLocationQuery(), {
      wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
    });
    await advance(12_000);
    expect(read).toHaveBeenCalledTimes(reads);

    await act(() => result.current.refetch());
    // The refetch is one read and the poll 5 seconds later another, hence `reads + 2`.
    await advance(6000);
    expect(read).toHaveBeenCalledTimes(reads + 2);
  },
);
