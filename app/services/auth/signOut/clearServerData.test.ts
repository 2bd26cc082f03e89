import { QueryClient, QueryObserver } from '@tanstack/react-query';

import { clearServerData } from './clearServerData';

test('mounted queries lose their data at once and refetch; disabled queries are not fetched', async () => {
  const client = new QueryClient();
  let user = 'first';
  const watch = (key: string, enabled = true) => {
    const queryFn = jest.fn(async () => `${key} of ${user}`);
    const observer = new QueryObserver(client, { queryKey: [key], queryFn, staleTime: Infinity, enabled });
    return { observer, queryFn, leave: observer.subscribe(() => undefined) };
  };
  const cars = watch('cars');
  const code = watch('code', false);
  client.setQueryData(['closed screen'], 'anything');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(cars.observer.getCurrentResult().data).toBe('cars of first');

  clearServerData(client);
  user = 'second';
  expect(cars.observer.getCurrentResult().data).toBeUndefined();
  expect(client.getQueryData(['closed screen'])).toBeUndefined();
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(cars.observer.getCurrentResult().data).toBe('cars of second');
  expect(code.queryFn).not.toHaveBeenCalled();
  cars.leave();
  code.leave();
  client.clear();
});
