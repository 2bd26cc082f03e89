import { NavigationContext } from '@react-navigation/native';
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { RefreshControl, type RefreshControlProps, Text } from 'react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { LoadFailure } from '@/ui/kit/requests/LoadFailure';

import { SectionErrorBoundary, retryFailedSections } from './SectionErrorBoundary';

type Car = { id: number; name?: string };

const client = new QueryClient({ defaultOptions: { queries: { retry: false, gcTime: Infinity } } });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);
const logError = jest.spyOn(aLogger, 'error').mockReturnValue(undefined);

beforeEach(() => {
  client.clear();
  logError.mockClear();
  // React logs every caught error.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});

test('hides only the row that fails to render, shows it with its next item, and logs the error once', () => {
  const List = ({ cars }: { cars: Car[] }) => (
    <FlatList
      data={cars}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Text>{item.name!.trim()}</Text>}
    />
  );
  const { rerender } = render(<List cars={[{ id: 1, name: 'Nova' }, { id: 2 }, { id: 3 }]} />, { wrapper });
  expect(screen.getByText('Nova')).toBeTruthy();
  rerender(<List cars={[{ id: 1, name: 'Nova' }, { id: 2 }, { id: 4, name: 'Vega' }]} />);
  expect(screen.getByText('Vega')).toBeTruthy();
  expect(logError).toHaveBeenCalledTimes(1);
});

/** Its first response fails to render, and no other component uses its query. */
function createCarCard() {
  const readCar = jest
    .fn<Promise<Car>, []>()
    .mockResolvedValueOnce({ id: 1 })
    .mockResolvedValue({ id: 1, name: 'Nova' });
  return function CarCard() {
    const { data } = useQuery({ queryKey: ['car'], queryFn: readCar, staleTime: Infinity });
    return data && <Text>{data.name!.trim()}</Text>;
  };
}

test('a retry does not use the response that failed to render', async () => {
  const Screen = createCarCard();
  render(
    <SectionErrorBoundary renderFailure={(trouble) => <LoadFailure {...trouble} />}>
      <Screen />
    </SectionErrorBoundary>,
    { wrapper },
  );
  const { common, request } = localizedStrings;
  await screen.findByText(new RegExp(request.error.title));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: common.tryAgain })));
  await screen.findByText('Nova');
});

test.each(['pull to refresh', 'return to the screen'])('a %s renders a failed part again', async (way) => {
  const Section = createCarCard();
  let comeBack: () => void = () => undefined;
  const screenNavigation = {
    addListener: (_: 'focus', listener: () => void) => {
      comeBack = listener;
      return () => undefined;
    },
  } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
  render(
    <NavigationContext.Provider value={screenNavigation}>
      <CustomRefreshControl onRefresh={() => undefined} />
      <SectionErrorBoundary renderFailure={() => <Text>missing</Text>}>
        <Section />
      </SectionErrorBoundary>
    </NavigationContext.Provider>,
    { wrapper },
  );
  await screen.findByText('missing');
  const { onRefresh } = screen.UNSAFE_getByType(RefreshControl).props as RefreshControlProps;
  await act(async () => (way === 'pull to refresh' ? onRefresh?.() : comeBack()));
  await screen.findByText('Nova');
});

test('a refresh fetches each query once, for any number of failed parts', async () => {
  const readOwner = jest.fn(async () => ({ name: 'Vera' }));
  const Owner = () => <Text>{useQuery({ queryKey: ['owner'], queryFn: readOwner }).data?.name}</Text>;
  const Broken = () => {
    throw new Error('Broken');
  };
  render(
    <>
      <Owner />
      {[1, 2, 3].map((id) => (
        <SectionErrorBoundary key={id}>
          <Broken />
        </SectionErrorBoundary>
      ))}
    </>,
    { wrapper },
  );
  await screen.findByText('Vera');
  await act(async () => retryFailedSections());
  expect(readOwner).toHaveBeenCalledTimes(2);
});

test('a retry also fetches another query that caused the error', async () => {
  client.setQueryData(['owner'], {});
  const Greeting = () => <Text>{client.getQueryData<Car>(['owner'])!.name!.trim()}</Text>;
  render(
    <SectionErrorBoundary>
      <Greeting />
    </SectionErrorBoundary>,
    { wrapper },
  );
  expect(screen.queryByText('Vera')).toBeNull();
  client.setQueryData(['owner'], { name: 'Vera' });
  await act(async () => retryFailedSections());
  await screen.findByText('Vera');
});
