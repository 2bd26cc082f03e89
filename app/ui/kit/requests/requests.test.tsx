import {
  onlineManager,
  QueryClient,
  QueryClientProvider,
  useInfiniteQuery,
  useMutation,
  useQuery,
} from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';

import { changeSession } from '@/services/auth/tokens/session';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { pagesOf } from '@/services/query/pagesOf';
import { queryConfig } from '@/services/query/queryClient';
import { storage } from '@/services/storage/storage';
import { wait } from '@/services/utils/wait';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { QueryView } from './QueryView';
import { usePagedList } from './usePagedList';
import { useSend } from './useSend';

const { common, connection } = localizedStrings;
const refused = new Error('Refused');
const queryKey = ['cars'];
const readCars = jest.fn<Promise<string[]>, []>();
const showToast = jest.fn();
let client: QueryClient;

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>
    <ToastsDispatchContext value={showToast}>{children}</ToastsDispatchContext>
  </QueryClientProvider>
);
const useCars = (enabled = true) => useQuery({ queryKey, queryFn: readCars, enabled });
const pictures = { loading: <Text>loading</Text>, empty: <Text>empty</Text> };
const findRetry = () => screen.findByRole('button', { name: common.tryAgain });

beforeEach(() => {
  [readCars, showToast].forEach((mock) => mock.mockReset());
  client = new QueryClient({
    defaultOptions: {
      queries: { ...queryConfig.queries, retry: false, gcTime: Infinity },
      mutations: { ...queryConfig.mutations, gcTime: Infinity },
    },
  });
});
afterEach(() => act(() => onlineManager.setOnline(true)));

describe('reading', () => {
  const Cars = () => (
    <QueryView query={useCars()} {...pictures}>
      {(cars) => <Text>{cars.join()}</Text>}
    </QueryView>
  );

  test('shows offline, error and content in turn, and keeps the content after a failed refetch', async () => {
    onlineManager.setOnline(false);
    readCars.mockRejectedValue(refused);
    render(<Cars />, { wrapper });
    await screen.findByText(connection.notConnection);

    act(() => onlineManager.setOnline(true));
    const retry = await findRetry();
    expect(screen.queryByText('empty')).toBeNull();
    readCars.mockResolvedValueOnce(['Nova']);
    fireEvent.press(retry);
    await screen.findByText('Nova');

    await act(() => client.refetchQueries().then(() => wait(0)));
    expect(client.getQueryState(queryKey)?.status).toBe('error');
    expect(screen.getByText('Nova')).toBeTruthy();
  });

  test('a 404 shows that nothing was found, without a retry', async () => {
    readCars.mockRejectedValue(
      Object.assign(new AxiosError('Not found'), { response: { status: 404 } as AxiosResponse }),
    );
    render(<Cars />, { wrapper });
    await screen.findByText(common.nothingFound);
    expect(screen.queryByRole('button', { name: common.tryAgain })).toBeNull();
  });

  test('a screen that opens with a failed query refetches it without showing the old error', async () => {
    readCars.mockRejectedValueOnce(refused).mockResolvedValue([]);
    await client.prefetchQuery({ queryKey, queryFn: readCars });
    render(<Cars />, { wrapper });
    expect(screen.getByText('loading')).toBeTruthy();
    await screen.findByText('empty');
    expect(readCars).toHaveBeenCalledTimes(2);
  });

  test('a view that is remounted with every state does not refetch in an endless loop', async () => {
    readCars.mockRejectedValue(refused);
    const Remounting = () => {
      const cars = useCars();
      return <QueryView key={cars.fetchStatus} query={cars} {...pictures} />;
    };
    render(<Remounting />, { wrapper });
    await findRetry();
    await act(() => wait(50));
    expect(readCars).toHaveBeenCalledTimes(1);
  });

  test('shows and retries the error of a query in `needs`', async () => {
    const readOwner = jest.fn().mockRejectedValueOnce(refused).mockResolvedValue('Vera');
    readCars.mockResolvedValue([]);
    const OwnersCars = () => {
      const owner = useQuery({ queryKey: ['owner'], queryFn: readOwner });
      return <QueryView query={useCars(owner.isSuccess)} needs={[owner]} {...pictures} />;
    };
    render(<OwnersCars />, { wrapper });
    fireEvent.press(await findRetry());
    await screen.findByText('empty');
    expect(readCars).toHaveBeenCalledTimes(1);
  });
});

const page = (skip: number, ...data: string[]) => ({ data: { data, meta: { skip, take: 2, count: 99 } } });

function List({ readPage }: { readPage: (skip: number) => Promise<ReturnType<typeof page>> }) {
  const { items, listProps } = usePagedList(useInfiniteQuery({ queryKey, ...pagesOf(readPage) }));
  return (
    <>
      <Text testID="ITEMS" onPress={listProps.onEndReached}>
        {items.join('')}
      </Text>
      {listProps.ListFooterComponent}
    </>
  );
}

test('loads the next page after a refetch that was running when the end was reached', async () => {
  const readPage = jest.fn(async (skip: number) => page(skip, String(skip), String(skip + 1)));
  render(<List readPage={readPage} />, { wrapper });
  await screen.findByText('01');

  let respond = () => {};
  readPage.mockReturnValueOnce(new Promise((resolve) => (respond = () => resolve(page(0, '0', '1')))));
  void client.invalidateQueries();
  await act(() => wait(10));
  fireEvent.press(screen.getByTestId('ITEMS'));
  respond();
  await screen.findByText('0123');
  expect(readPage.mock.calls.flat()).toEqual([0, 0, 2]);
});

test('requests each page once, a failed one only after a retry, and none after an empty one', async () => {
  const readPage = jest.fn(async (skip: number) => page(skip));
  readPage
    .mockResolvedValueOnce(page(0, 'a', 'b'))
    .mockResolvedValueOnce({ data: {} } as never)
    .mockResolvedValueOnce(page(2, 'c', 'd'));
  const reachEnd = async () => {
    fireEvent.press(screen.getByTestId('ITEMS'));
    fireEvent.press(screen.getByTestId('ITEMS'));
    await waitFor(() => expect(client.isFetching()).toBe(0));
    await act(() => wait(0));
  };
  render(<List readPage={readPage} />, { wrapper });
  await screen.findByText('ab');
  await reachEnd();
  await reachEnd();
  fireEvent.press(await findRetry());
  await screen.findByText('abcd');
  await reachEnd();
  await reachEnd();
  expect(readPage.mock.calls.flat()).toEqual([0, 2, 2, 4]);
});

describe('sending', () => {
  test('does not call `onSuccess` after a sign-out during the refresh', async () => {
    const token = jest.spyOn(storage, 'getRefreshToken').mockReturnValue('token');
    readCars.mockResolvedValueOnce([]).mockImplementationOnce(async () => {
      changeSession();
      token.mockReturnValue(undefined);
      return [];
    });
    const onSuccess = jest.fn();
    const useRename = () => {
      useCars();
      return useSend(async () => undefined, { refreshes: [queryKey], onSuccess });
    };
    const { result } = await renderHook(useRename, { wrapper });
    await waitFor(() => expect(client.isFetching()).toBe(0));
    await act(() => result.current.send());
    expect(readCars).toHaveBeenCalledTimes(2);
    expect(onSuccess).not.toHaveBeenCalled();
    token.mockRestore();
  });

  test('two taps before a re-render send one request, and `onSuccess` runs after the refresh', async () => {
    readCars.mockResolvedValueOnce(['old']).mockResolvedValue(['new']);
    const request = jest.fn(async (name: string) => name);
    const seen = jest.fn();
    const onSuccess = (name: string) => seen(name, client.getQueryData(queryKey));
    const { result } = renderHook(
      () => ({ cars: useCars().data, ...useSend(request, { refreshes: [queryKey], onSuccess }) }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.cars).toEqual(['old']));

    await act(() => Promise.all([result.current.send('first'), result.current.send('second')]));
    expect(request).toHaveBeenCalledTimes(1);
    expect(seen.mock.calls).toEqual([['first', ['new']]]);
    expect(result.current.isSending).toBe(false);
  });

  test('offline, it fails at once with a toast, and nothing is sent later', async () => {
    onlineManager.setOnline(false);
    const mutationFn = jest
      .fn()
      .mockRejectedValue(Object.assign(new Error('Network Error'), { isAxiosError: true }));
    const { result } = renderHook(() => useSend(useMutation({ mutationFn }).mutateAsync), { wrapper });
    await act(() => result.current.send());
    expect(showToast).toHaveBeenCalledWith(expect.objectContaining({ message: connection.notConnection }));

    await act(async () => onlineManager.setOnline(true));
    expect(mutationFn).toHaveBeenCalledTimes(1);
  });

  test('shows no error when the network fails after the request, or when `onSuccess` throws', async () => {
    readCars.mockResolvedValue([]);
    const request = async () => onlineManager.setOnline(false);
    const onSuccess = jest.fn().mockRejectedValue(refused);
    const { result } = renderHook(
      () => ({ cars: useCars().data, ...useSend(request, { refreshes: [queryKey], onSuccess }) }),
      { wrapper },
    );
    await waitFor(() => expect(result.current.cars).toEqual([]));
    // With fake timers, no timeout can end the wait.
    jest.useFakeTimers();
    await act(() => result.current.send());
    jest.useRealTimers();
    expect(onSuccess).toHaveBeenCalled();
    expect(showToast).not.toHaveBeenCalled();
  });
});
