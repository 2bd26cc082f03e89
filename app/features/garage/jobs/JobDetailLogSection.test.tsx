import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import type { UserJobStatusEnum } from '@/api/users/enumerations';
import { JobsApi } from '@/services/backend/registry/users';

import { JobDetailLogSection } from './JobDetailLogSection';

test('loads the log after the start, once more at the end, and then stops polling', async () => {
  jest.useFakeTimers();
  const client = new QueryClient();
  const rows = [{ id: '1', title: 'First car', status: 'success' }];
  const readLog = jest
    .spyOn(JobsApi, 'userJobControllerFindManyLogs')
    .mockImplementation(async () => ({ data: { data: [...rows] } }) as never);
  const renderSection = (jobStatus: UserJobStatusEnum) => (
    <QueryClientProvider client={client}>
      <JobDetailLogSection jobId="job" jobStatus={jobStatus} showModal={jest.fn()} />
    </QueryClientProvider>
  );
  const advance = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  render(renderSection('in_queue'));
  await advance(6000);
  expect(readLog).not.toHaveBeenCalled();

  screen.rerender(renderSection('in_progress'));
  await advance(1000);
  rows.push({ id: '2', title: 'Last car', status: 'success' });
  screen.rerender(renderSection('completed'));
  await advance(20_000);
  expect(screen.queryByText('Last car')).not.toBeNull();
  expect(readLog).toHaveBeenCalledTimes(2);
  client.clear();
});
