import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { ChooseDealerInput } from './ChooseDealerInput';
import { useDefaultPersonalDealer } from './useDefaultPersonalDealer';

let mockParams: object | undefined;
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ name: 'OrderCall', params: mockParams }),
  useNavigation: () => ({ navigate: mockNavigate }),
}));
jest.mock('@/features/cars/dealerSystem/queries', () => ({
  useLSClientInfoQuery: () => ({ data: { PersonalDealerPointId: 1 } }),
}));
jest.mock('./queries', () => ({ useExternalDealerPointsListQuery: () => ({}) }));

const { Arvel, Lunaro } = BrandConfigEnum;
const dealers = Object.entries({ Personal: ['301'], Both: ['301', '302'], Other: ['301'] }).map(
  ([name, codes], index) => ({
    point: { lat: 0, lon: 0 },
    data: { id: name, code: String(index + 1), name, brands: codes.map((code) => ({ name: code })) },
  }),
);

function Form({ brand }: { brand: BrandConfigEnum }) {
  const [dealer, setDealer] = useState<ExternalDealerResponse | null>();
  useDefaultPersonalDealer({ dealers, brand, setValue: setDealer, reset: () => setDealer(null) });
  return <ChooseDealerInput dealers={dealers} brand={brand} value={dealer} onChange={setDealer} />;
}

const waitForEffects = () => act(() => jest.advanceTimersByTimeAsync(50));
const getShownName = () => screen.getByTestId('DEALER_INPUT', { includeHiddenElements: true }).props.value;
const rerender = async (brand: BrandConfigEnum) => {
  screen.rerender(<Form brand={brand} />);
  await waitForEffects();
};
const pick = async (dealerPointId: number) => {
  fireEvent.press(screen.getByRole('button'));
  await waitForEffects();
  mockParams = { ...mockParams, dealerPointId };
  await rerender(Arvel);
};

beforeEach(() => {
  jest.useFakeTimers();
  mockParams = undefined;
});
afterEach(() => jest.useRealTimers());

it.each([
  [Arvel, undefined, 'Personal'],
  [Lunaro, undefined, ''],
  [Arvel, { dealerPointId: '3' }, 'Other'],
  [Arvel, { dealerPointId: 99 }, ''],
])('a form for %s with the params %j preselects the dealer "%s"', async (brand, params, name) => {
  mockParams = params;
  render(<Form brand={brand} />);
  await waitForEffects();
  expect(getShownName()).toBe(name);
});

it('keeps a dealer that serves the new brand, clears others with a message, and accepts the same dealer again', async () => {
  mockParams = { carId: 7 };
  render(<Form brand={Arvel} />);
  await pick(2);
  expect(mockNavigate).toHaveBeenLastCalledWith('DealersMap', {
    backPickerToScreen: 'OrderCall',
    additionalParams: { carId: 7 },
    brandFilter: Arvel,
  });
  await rerender(Lunaro);
  expect(getShownName()).toBe('Both');

  await pick(3);
  await rerender(Lunaro);
  expect(getShownName()).toBe('');
  screen.getByText('Other does not serve LUNARO');
  await rerender(Arvel);
  expect(getShownName()).toBe('Other');
  await pick(3);
  expect(getShownName()).toBe('Other');
});
