import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import type { UserJobStatusEnum } from '@/api/users/enumerations';
import { JobsApi } from '@/services/backend/registry/users';

import { JobDetailLogSection } from './JobDetailLogSection';

test('the log waits for the start, is read once more at the end, and then rests', async () => {
  jest.useFakeTimers();
  const client = new QueryClient();
  const rows = [{ id: '1', title: 'First car', status: 'success' }];
  const readLog = jest
    .spyOn(JobsApi, 'userJobControllerFindManyLogs')
    .mockImplementation(async () => ({ data: { data: [...rows] } }) as never);
  const draw = (jobStatus: UserJobStatusEnum) => (
    <QueryClientProvider client={client}>
      <JobDetailLogSection jobId="job" jobStatus={jobStatus} showModal={jest.fn()} />
    </QueryClientProvider>
  );
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  render(draw('in_queue'));
  await pass(6000);
  expect(readLog).not.toHaveBeenCalled();

  screen.rerender(draw('in_progress'));
  await pass(1000);
  rows.push({ id: '2', title: 'Last car', status: 'success' });
  screen.rerender(draw('completed'));
  await pass(20_000);
  expect(screen.queryByText('Last car')).not.toBeNull();
  expect(readLog).toHaveBeenCalledTimes(2);
  client.clear();
});
